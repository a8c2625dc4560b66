namespace Tovana.Contents.Exp.E0861.Scripts;

/// <summary>A machine makes the child's ticket: it asks how old the child is, where it wants to sit, and which colour it likes.</summary>
public sealed class E0861_Ticket : StageBase, IKnowsNextMoves, IShowsOnCard
{
    private const float PrintSeconds = 1, SlideSeconds = 0.6f, RestSeconds = 0.9f, FlySeconds = 0.7f, CarrySeconds = 2, InHand = 0.4f, JumpHeight = 300, SecondsToTune = 0.4f, LookSeconds = 0.5f;

    /// <summary>There the friend takes the ticket, and carries it to the middle.</summary>
    private static readonly Vector2 s_besideSlot = new(-430, -470), s_middle = new(0, -470);

    /// <summary>In the order in which they are shown. The first one only has its button.</summary>
    public IReadOnlyDictionary<ScreenStep, TicketPage> ScreenRoot = new Dictionary<ScreenStep, TicketPage>();

    /// <summary>On the page for the colours: the ticket so far.</summary>
    public SpriteRenderer ScreenTicketImage = null!;

    /// <summary>The finished ticket, which waits behind the machine's slot, and how far it comes out.</summary>
    public Node TicketRoot = null!;
    public SpriteRenderer TicketImage = null!;
    public TextRenderer TicketDayText = null!, TicketValueText = null!;
    public float slideOut;

    /// <summary>Who takes the ticket, and is glad about it.</summary>
    public SkeletonRenderer friend = null!;

    private ScreenStep _step;
    private bool _goesOn;

    public E0861_Ticket() => noReactionGuideInterval = Hesitation.Short;

    private TicketPage Page => ScreenRoot[_step];

    /// <summary>The hand would choose for the child. It shows the button as soon as there is one.</summary>
    protected override IEnumerable<Node> Choices => Page.next.IsSwitchedOn ? [] : Page.choices;

    /// <summary>The card shows what the ticket is for.</summary>
    bool IShowsOnCard.IsWorthShowing => false;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is not { CanInteractAndNotInteracting: true } ? []
        : Page.next.IsSwitchedOn ? [new Move.Tap(Page.next)]
        : Page.choices.Select(static choice => new Move.Tap(choice));

    protected override void OnCreate()
    {
        TicketRoot.IsSwitchedOn = false;
        foreach (var (step, page) in ScreenRoot)
        {
            page.Node.IsSwitchedOn = step == ScreenStep.Start;
            foreach (var (i, choice) in page.choices.Index())
                WhenTapped(choice, () => Choose(i));
            WhenTapped(page.next, () => _goesOn = true);
        }
    }

    protected override async Task Run()
    {
        await Pause(1);
        foreach (var step in ScreenRoot.Keys)
        {
            _step = step;
            Page.Node.IsSwitchedOn = true;
            if (Page.choices.Count == 0)
                Page.next.IsSwitchedOn = true;
            GiveTask(Page.question);
            if (step == ScreenStep.Start)
                ShowHow();
            _goesOn = false;
            await Wait.Until(() => _goesOn, Visit);
            CloseTurn();
            Hit();
            SoundLoader.PlaySfxFromKey(E0861_SoundKey.c0262_01_waterpop);
            Page.Node.IsSwitchedOn = false;
        }
        await Print();
        SoundLoader.StopBGM();
        CompleteStage();
    }

    private void Choose(int number)
    {
        SoundLoader.StopNarration();
        SoundLoader.PlaySfxFromKey(E0861_SoundKey.c0262_01_waterpop);
        Page.Choose(number);
        // Whoever waits now needn't be asked again.
        OpenTurn(E0861_SoundKey.ToNextPage);
        if (_step == ScreenStep.Color)
            ScreenTicketImage.Sprite = new Sprite(TicketPictures.Ticket(TicketPictures.Colours[number]));
    }

    /// <summary>The ticket comes out of the machine with today's date and all that the child has chosen.</summary>
    private async Task Print()
    {
        var texts = Game.Locales;
        var (age, row, color) = (ScreenRoot[ScreenStep.Age].Chosen + TicketPictures.Youngest, ScreenRoot[ScreenStep.Positon].Chosen, ScreenRoot[ScreenStep.Color].Chosen);
        TicketImage.Sprite = new Sprite(TicketPictures.Ticket(TicketPictures.Colours[color]));
        TicketDayText.Text = DateWords.Short(Game.Clock.Now);
        TicketValueText.Text = $"{texts.Fill(GlobalStringKeyDefine.E0861_6, age)}  {texts.Text(TicketPictures.Rows[row])}";
        await Task.WhenAll(Pause(PrintSeconds), friend.Go(new(s_besideSlot, 0), Gait.Run, Visit));
        friend.State.Set(0, "hold", loop: true);
        TicketRoot.IsSwitchedOn = true;
        SoundLoader.PlaySfxFromKey(E0861_SoundKey.Printing);
        await TicketRoot.MoveBy(new(0, slideOut), SlideSeconds).Ease(Ease.Linear).Finished(Visit);
        await Pause(RestSeconds);
        TicketRoot.ScaleTo(InHand, FlySeconds);
        await TicketRoot.JumpTo(friend.Bone("hand").Position, JumpHeight, FlySeconds).Finished(Visit);
        var shown = Carry();
        await Pause(SecondsToTune);
        await Pause(SoundLoader.PlaySfxFromKey(E0861_SoundKey.e0861_finish));
        await shown;
        await Say(E0861_SoundKey.kr_E0861_ticket_09);
        await Pause(LookSeconds);
    }

    /// <summary>The friend brings the ticket to the middle, and holds it up.</summary>
    private async Task Carry()
    {
        TicketRoot.SetParent(friend.Bone("hand"));
        friend.State.Set(0, "carry", loop: true);
        await friend.Node.MoveTo(new Vector3(s_middle, 0), CarrySeconds).Ease(Ease.InOutSine).Finished(Visit);
        TicketRoot.SetParent(Node);
        friend.State.Set(0, "cheer", loop: true);
        TicketRoot.LocalAngles = default;
        TicketRoot.ScaleTo(1, FlySeconds).Ease(Ease.OutBack);
        await TicketRoot.MoveLocalTo(new Vector2(0, 40), FlySeconds).Finished(Visit);
        Node.Effect(Particles.Stars, order: 100).PlayOnce(TicketRoot.Position);
    }
}
