namespace Tovana.Lobby.Intro.Script;

/// <summary>All that is seen of the telephone call: the phone that rings, the picture of the call with the room of the friends, and its buttons.</summary>
internal sealed class IntroSet
{
    /// <summary>Between two friends, who both stay in sight.</summary>
    private const float HangUpX = 124;

    private const float ButtonSize = 210, LikeSize = 190, LikesApart = 270, FrameWidth = 14, FrameRadius = 66, CallerScale = 2.1f, RoomScale = 1.15f;

    /// <summary>Where the mascot stands while only it is seen, as large as in a call from close by.</summary>
    private static readonly Vector2 s_caller = new(0, -620);

    /// <summary>Who else is in the room, in their order, where, how large, and what each can do.</summary>
    private static readonly (SkeletonData Who, Vector2 Feet, float Size, string Idle, string[] Actions)[] s_friends =
    [
        (Cast.Zerodavi, new(85, 285), 0.95f, "idle", ["greeting", "talk", "clear"]),
        (Cast.Vovev, new(-140, 290), 0.9f, "idle", ["greeting", "surprise"]),
        (Cast.Vezo, new(-40, 92), 0.9f, "idle", ["greeting", "jump", "dance"]),
        (Cast.Rudov, new(370, 610), 0.85f, "sleep", ["greeting", "sleep", "surprise"]),
        (Cast.Dozo, new(665, 270), 0.95f, "idle", ["greeting", "push", "eat"]),
        (Cast.Vezez, new(330, 90), 0.95f, "idle", ["push", "curious", "surprise"]),
    ];

    private readonly Canvas _canvas;

    /// <summary>Builds everything on the stage; only the phone is seen.</summary>
    public IntroSet(Node stage, Action answered, Action liked, Action<int> touched, Action hungUp)
    {
        _canvas = UiNodes.Canvas("Call", parent: stage);
        _canvas.Node.Add<CanvasResolution>();
        _canvas.Ground();
        var place = _canvas.Image(new Sprite(Backdrops.Room.ToPicture()), "Home").Place(Corner.Middle);
        place.Color = Color.White.WithAlpha(0.55f);
        Ringing = MakePhone(answered);
        Call = _canvas.Panel(Color.Rgb(0x3C3562), FrameRadius, "CallPanel").Place(Corner.Middle, size: Vector2.Zero);
        Call.HasShadow = true;
        var picture = Call.Box("Picture").Fill(FrameWidth, FrameWidth, FrameWidth, FrameWidth).Masked(FrameRadius - FrameWidth);
        Room = picture.Box("Room").Place(Corner.Middle, new(0, -600), Vector2.Zero);
        FillRoom(touched);
        Friends.Insert(0, Add(picture, Cast.Bimo, s_caller, CallerScale, "call_stand", ["smile", "dance", "greeting"], 0, touched));
        Name = MakeName(picture);
        Call.Node.IsSwitchedOn = false;
        Likes = [.. new[] { "red-heart", "star", "sun-with-face" }.Select((sign, i) => MakeLike(sign, i - 1, liked))];
        HangUp = _canvas.RoundButton(Icons.HangUp, Palette.Red, ButtonSize, hungUp).Place(Corner.Bottom, new(HangUpX, 112), new(ButtonSize));
        HangUp.Node.Name = "HangUp";
        HangUp.Node.IsSwitchedOn = false;
        Iris = new Node("Iris", _canvas.Node, active: false).Add<HoleMask>(static iris => (iris.Color, iris.Radius) = (Palette.Night, 1400)).Fill();
    }

    public Vector2 Size => _canvas.Rect.Size;

    /// <summary>The phone, until the child answers.</summary>
    public Node Ringing { get; }

    /// <summary>The button that answers.</summary>
    public Node Answer { get; private set; } = null!;

    /// <summary>The picture of the call.</summary>
    public Image Call { get; }

    /// <summary>Says by a picture who is on the line.</summary>
    public CanvasGroup Name { get; }

    public IReadOnlyList<Image> Likes { get; }

    /// <summary>Where the friends are, behind the mascot.</summary>
    public UiRect Room { get; }

    /// <summary>All whom the child can touch, the mascot first.</summary>
    public List<Intro_Cha> Friends { get; } = [];

    /// <summary>What the bear dreams of.</summary>
    public SkeletonGraphic Dream { get; private set; } = null!;

    /// <summary>The dinosaur's computer.</summary>
    public Node NoteBook { get; private set; } = null!;

    /// <summary>What the inventor counts.</summary>
    public List<IColored> Numbers { get; } = [];

    public Image HangUp { get; }

    /// <summary>Closes around whoever is left.</summary>
    public HoleMask Iris { get; }

    private Node MakePhone(Action answered)
    {
        var box = _canvas.Box("Ringing").Fill();
        var phone = box.Box("Phone").Place(Corner.Middle);
        Intro_Wave.Create(phone, new Sprite(IntroPictures.Wave));
        phone.Image(new Sprite(IntroPictures.Phone)).Place(Corner.Middle).IsTarget = false;
        var screen = phone.Box("Screen").Place(Corner.Middle, size: new(430, 860)).Masked(60);
        screen.Friend(Cast.Bimo, "call_greething2", Corner.Bottom, new(0, -30), 1.6f);
        // Who touches the caller wants to speak to him, too.
        screen.Panel(Color.Clear, name: "Caller").Fill().Button(answered).GivesWay = false;
        Answer = phone.RoundButton(Icons.Call, Palette.Green, ButtonSize, answered).Place(Corner.Middle, new(0, -290), new(ButtonSize)).Node;
        Answer.Name = "Answer";
        Answer.ScaleTo(1.12f, 0.45f).Ease(Ease.InOutSine).BackAndForth();
        phone.Node.LocalAngles = new(0, 0, -2.5f);
        phone.Node.TurnLocalTo(2.5f, 0.09f).Ease(Ease.InOutSine).BackAndForth();
        return box.Node;
    }

    private void FillRoom(Action<int> touched)
    {
        var place = Room.Image(new Sprite(Backdrops.ToyRoom.ToPicture()), "Place").Place(Corner.Middle, new(0, 560));
        (place.Node.LocalScale, place.IsTarget) = (new(RoomScale), false);
        Picture(IntroPictures.NestBack, new(370, 1020));
        var board = Picture(IntroPictures.Board, new(-40, 760));
        for (var number = 1; number <= 5; number++)
        {
            var digit = board.Text($"{number}").Place(Corner.Middle, new((number - 3) * 78, 0), new(90, 130));
            (digit.Style, digit.IsTarget) = (new() { Font = Fonts.Bold, Size = 100, Color = Colors.Eight[number].Lighter(0.45f) }, false);
            Numbers.Add(digit);
        }
        foreach (var (i, (who, feet, size, idle, actions)) in s_friends.Index())
        {
            Friends.Add(Add(Room, who, feet, size, idle, actions, i + 1, touched));
            Friends[^1].Node.IsSwitchedOn = false;
            if (who == Cast.Rudov)
                Picture(IntroPictures.NestFront, new(370, 640));
            else if (who == Cast.Dozo)
                NoteBook = Picture(Pictures.Get("laptop"), new(640, 300), 170).Node;
        }
        var robot = Picture(Pictures.Get("robot"), new(500, 160), 170);
        robot.TouchButton(() => robot.Node.PunchTurn());
        robot.IsTarget = true;
        Dream = new Node("Dream", Room.Node, active: false).Add<SkeletonGraphic>(static dream => (dream.Data, dream.IsTarget) = (IntroPictures.Dream, false));
        Dream.Rect.Pivot = new(0.5f, 0);
        Dream.Place(Corner.Middle, new(478, 850), new(10));
    }

    private Image Picture(Picture picture, Vector2 place, float? size = null)
    {
        var image = Room.Image(new Sprite(picture)).Place(Corner.Middle, place, size is { } side ? new(side) : null);
        image.IsTarget = false;
        return image;
    }

    private static Intro_Cha Add(Component parent, SkeletonData who, Vector2 feet, float size, string idle, string[] actions, int index, Action<int> touched)
    {
        var figure = parent.Friend(who, idle, Corner.Middle, feet, size);
        figure.IsUnscaled = false;
        var friend = figure.Node.Add<Intro_Cha>(friend => (friend.index, friend.idleName, friend.ranAnimName, friend.spineAnim, friend.chaClickEventOn) = (index, idle, actions, figure, touched));
        var spot = figure.Panel(Color.Clear, name: who.Name).Place(Corner.Bottom, new(0, 200), new(230, 400));
        spot.Button(() => friend.chaClickEventOn?.Invoke(index)).GivesWay = false;
        return friend;
    }

    private static CanvasGroup MakeName(Component picture)
    {
        var plate = picture.Panel(Color.White.WithAlpha(0.9f), 46, "Name").Place(Corner.TopLeft, new(210, -82), new(300, 92));
        plate.IsTarget = false;
        plate.Panel(Palette.Green, 14, "Live").Place(Corner.Left, new(48, 0), new(28)).IsTarget = false;
        var word = plate.Text(plate.Game.Locales.Text("CallingCallerName")).Fill(70, 0, 20, 0);
        (word.Style, word.IsTarget) = (new() { Font = Fonts.Bold, Size = 48, Color = UiNodes.Ink, Wraps = false, Shrinks = true }, false);
        return plate.Node.Add<CanvasGroup>(static group => group.Alpha = 0);
    }

    private Image MakeLike(string sign, int place, Action liked)
    {
        var like = _canvas.Panel(Color.White, LikeSize / 2, "Like").Place(Corner.Bottom, new(place * LikesApart, 118), new(LikeSize));
        like.HasShadow = true;
        like.Image(new Sprite(Pictures.Get(sign))).Place(Corner.Middle, size: new(LikeSize * 0.68f)).IsTarget = false;
        like.Button(liked);
        like.Node.IsSwitchedOn = false;
        return like;
    }
}
