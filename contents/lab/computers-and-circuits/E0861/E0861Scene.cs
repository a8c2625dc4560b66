using Tovana.Contents.Exp.E0861.Scripts;

namespace Tovana.Contents.Exp.E0861;

/// <summary>There is a concert tonight, but the hall is dark. The child makes its ticket, and draws the lines that bring electricity.</summary>
public sealed class E0861Scene : MissionScene
{
    private const int PageOrder = 10;
    private const float PageY = 80;

    /// <summary>The colours of Rudov, Vezez and Vovev.</summary>
    private static readonly uint[] s_hands = [0xA06B45, 0xF58A3C, 0xE9D6EE];

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        ConcertNight.IsInTheDark, ConcertNight.WaitsForLight, ConcertNight.IsSeen, ConcertNight.Plays, ConcertNight.WaitsForHighFives,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x3E2F6B), steps: 5);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(470, 250), new(480, 360)));
        scene.Stage<E0861_Message>(static stage =>
        {
            Backdrops.Room.At(Daytime.Evening).AddTo(stage.Node);
            stage.Node.Figure(Cast.Vezo, new(560, -430), 1.2f, order: 5);
            SpeakerWindow.Add(stage.Node, Cast.Bimo, Color.Rgb(0xF9C9A8), new(250, 330), 290, order: 30);
            stage.messageManager = EXPMessageManager.Add(stage.Node, new(-300, 0));
            stage.messageManager.pauseSeconds = 1;
            stage.concert = [Pictures.Get("musical notes"), Pictures.Get("red exclamation mark")];
            stage.ButtonEventRect = FilmButton.Add(stage.Node, Pictures.Get("ticket").OnCard(Colors.Orange, 300, 260), new(270, -110), 330, E0861_SoundKey.c0262_01_waterpop, order: 40);
        });
        scene.Stage<E0861_Ticket>(MakeTicket);
        scene.Stage<E0861_Calling>(static stage =>
        {
            Backdrops.Room.At(Daytime.Evening).AddTo(stage.Node);
            stage.Node.Figure(Cast.Vezo, new(-480, -430), 1.2f, order: 5);
            stage.call = IncomingCall.Add(stage.Node, Cast.Vezez, Color.Rgb(0x3E3566));
            stage.FlashlightButton = FilmButton.Add(stage.Node.OverFilm(), Pictures.Get("flashlight").OnCard(Colors.Yellow, 300, 300), new(360, -60), 300, E0861_SoundKey.c0262_01_waterpop);
        });
        scene.Stage<E0861_Line>(PowerMap.Draw);
        scene.Stage<E0861_Ending>(static stage =>
        {
            Backdrops.Stage.At(Daytime.Evening).AddTo(stage.Node);
            var front = stage.Node.OverFilm();
            stage.HighfiveObject = [.. s_hands.Select((color, i) => FilmButton.HighFive(front, Color.Rgb(color), new((i - 1) * ConcertNight.Apart, 250), isAbove: true))];
            stage.HightfiveTouchEffect = front.Effect(Particles.Confetti, order: 5);
            stage.lastTalk = FennikLastTalk.Add(stage.Node, Cast.Vezez, Color.Rgb(0xFFD98A));
        });
    }

    private static void MakeTicket(E0861_Ticket stage)
    {
        stage.Node.Add<NextMark>();
        Backdrops.PlayStreet.At(Daytime.Evening).AddTo(stage.Node);
        stage.friend = stage.Node.Figure(Cast.Vezo, new(-600, -440), order: 8, height: 250);
        stage.Node.Picture(TicketPictures.Machine, new(0, -40), order: 6);
        stage.Node.Picture(TicketPictures.Slot, new(0, -330), order: 7);
        stage.ScreenRoot = new Dictionary<ScreenStep, TicketPage>
        {
            [ScreenStep.Start] = Page(stage.Node, E0861_SoundKey.kr_E0861_ticket_01, [], 0, 0, static page =>
            {
                page.Words(Game.Current.Locales.Text(GlobalStringKeyDefine.E0861_2), new(0, 255), 84, Colors.Ink, PageOrder + 1);
                page.Picture(TicketPictures.Ticket(Colors.Orange), new(0, 30), order: PageOrder + 1);
            }),
            [ScreenStep.Age] = Page(stage.Node, E0861_SoundKey.kr_E0861_ticket_02, [.. Enumerable.Range(TicketPictures.Youngest, 4).Select(TicketPictures.Age)], 200, 40),
            [ScreenStep.Positon] = Page(stage.Node, E0861_SoundKey.kr_E0861_ticket_03, [.. Enumerable.Range(0, 3).Select(TicketPictures.Seats)], 265, 50),
            [ScreenStep.Color] = Page(stage.Node, E0861_SoundKey.kr_E0861_ticket_07, [.. TicketPictures.Colours.Select(TicketPictures.Choice)], 155, -70,
                page => stage.ScreenTicketImage = page.Picture(TicketPictures.Ticket(Colors.Steel), new(0, 170), order: PageOrder + 1)),
        };
        stage.ScreenRoot[ScreenStep.Positon].remarks = [E0861_SoundKey.kr_E0861_ticket_04, E0861_SoundKey.kr_E0861_ticket_05, E0861_SoundKey.kr_E0861_ticket_06];
        AddTicket(stage);
    }

    /// <param name="apart">From one choice to the next.</param>
    /// <param name="y">Where the choices lie.</param>
    /// <param name="add">What else is on the page.</param>
    private static TicketPage Page(Node parent, string question, IReadOnlyList<Picture> choices, float apart, float y, Action<Node>? add = null)
    {
        var node = new Node("page", parent) { LocalPosition = new(0, PageY - 40, 0) };
        add?.Invoke(node);
        return node.Add<TicketPage>(page =>
        {
            page.question = question;
            page.choices = [.. choices.Zip(Arrange.Row(choices.Count, apart), (look, at) =>
            {
                var choice = node.Picture(look, new(at.X, y), order: PageOrder + 1).Node;
                choice.Area(look.Size);
                return choice;
            })];
            page.marks = [.. page.choices.Zip(choices, static (choice, look) => choice.Picture(TicketPictures.Mark(look.Size, look.Size.X == look.Size.Y ? look.Size.X / 2 : 40), default, order: PageOrder).Node)];
            page.next = node.Picture(Things.Button(Symbol.Right, Colors.Green, 150), new(0, -240), order: PageOrder + 2).Node;
            page.next.Area(new(160));
        });
    }

    /// <summary>It waits below the slot, as small as the slot is wide, and is seen as soon as it comes out.</summary>
    private static void AddTicket(E0861_Ticket stage)
    {
        var ticket = stage.TicketRoot = new Node("ticket", stage.Node) { LocalPosition = new(0, -330, 0), LocalScale = new(0.6f, 0.6f, 1) };
        ticket.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, 60));
        stage.TicketImage = ticket.Picture(TicketPictures.Ticket(Colors.Steel), default);
        ticket.Words(Game.Current.Locales.Text(GlobalStringKeyDefine.E0861_2), new(-72, 70), 46, Colors.Ink, 1);
        stage.TicketDayText = ticket.Words("", new(-72, 0), 54, Colors.Ink, 1);
        stage.TicketValueText = ticket.Words("", new(-72, -70), 40, Colors.Ink, 1);
        stage.slideOut = -100;
    }
}
