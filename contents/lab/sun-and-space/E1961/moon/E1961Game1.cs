namespace Tovana.Contents.Exp.E1961;

/// <summary>The child looks at the moon through a magnifier, nearer and nearer, until it stands in a good place.</summary>
public sealed class E1961Game1 : FennikExpStage, IShowsOnCard
{
    private const float ZoomSize = 2.6f, ZoomSeconds = 1, LookSeconds = 1, JoySeconds = 3.5f;
    private const float BlinkSeconds = 0.8f, Pale = 0.5f, Pull = 300, PullSeconds = 0.75f;

    /// <summary>How far the ground can be pulled.</summary>
    private static readonly Vector2 s_room = (MoonPictures.Valley.Size - new Vector2(Backdrop.Width, Backdrop.Height)) / 2;

    /// <summary>The places that the child has touched, and those of which it has heard all.</summary>
    private readonly HashSet<Node> _found = [];

    /// <summary>What is seen from far, from near, and from the ground.</summary>
    public Node[] roots = [];
    public FilmButton magnifier = null!, completeButton = null!;

    /// <summary>In the order of <see cref="MoonPlace.All"/>.</summary>
    public Node[] places = [];
    public TellingThings things = null!;

    /// <summary>Where the name of a place is written, as soon as the child has touched one.</summary>
    public Node textRoot = null!;
    public TextRenderer effectText = null!;
    public CodingDraggableObject backGround = null!;
    public ParticleSystem clearEffect = null!;

    Node? IShowsOnCard.OnCard => backGround.Node.Find<SkeletonRenderer>()?.Node;

    /// <summary>As soon as friends stand on the moon.</summary>
    bool IShowsOnCard.IsWorthShowing => roots[2].IsSwitchedOn;

    protected override void OnCreate()
    {
        (roots[1].IsSwitchedOn, roots[2].IsSwitchedOn, textRoot.IsSwitchedOn) = (false, false, false);
        foreach (var place in places)
            LookOf(place).ExSetAlpha(0);
        backGround.SetDragBoundary(Rect.Around(default, s_room * 2));
        backGround.AddBeginDragPredicate((_, _) => Interact is { CanInteractAndNotInteracting: true });
        backGround.OnBeginDragEvent += (_, _) => Interact!.AddInteractionCount();
        backGround.OnEndDragEvent += (_, _) => Interact!.RemoveInteractionCount();
    }

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1961_SoundKey.BGM007);
        var closer = magnifier.Press(E1961_SoundKey.Bimo7, Visit);
        ShowStep();
        await closer;
        await Zoom(0, default);

        ShowMark(places[0]);
        SoundLoader.PlayFromKey(E1961_SoundKey.Bimo8);
        things.again = Name;
        await things.Explore(Tell, E1961_SoundKey.Bimo8, Visit);
        SoundLoader.PlaySfxFromKey(E1961_SoundKey.Zoom);
        await Zoom(1, MoonPlace.All[^1].At);

        var pressed = completeButton.Press(E1961_SoundKey.Bimo11, Visit);
        ShowStep(ShowGround);
        await pressed;
        await Pause(LookSeconds);
        clearEffect.PlayOnce();
        SoundLoader.PlaySfxFromKey(E1961_SoundKey.GameClear);
        foreach (var friend in backGround.Node.FindAll<SkeletonRenderer>())
            friend.State.PlayOnce("clear");
        await Pause(JoySeconds);
        CompleteStage();
    }

    /// <summary>The ground can be pulled up and down, and to both sides.</summary>
    private async Task ShowGround(CancellationToken token)
    {
        foreach (var way in new[] { new Vector3(0, -Pull, 0), new(Pull, 0, 0) })
            if (HandGuideUtils.Drag(shareData?.HandGuide, -way, way, PullSeconds) is { } hand)
                await hand.SequenceToUniTask(token);
    }

    /// <summary>Comes nearer, until the next view takes the place of this one.</summary>
    private async Task Zoom(int step, Vector2 at)
    {
        var root = roots[step];
        root.ScaleTo(ZoomSize, ZoomSeconds).Ease(Ease.InCubic);
        await root.MoveLocalTo(at * -ZoomSize, ZoomSeconds).Ease(Ease.InCubic).Finished(Visit);
        await ChangeScene(() => (root.IsSwitchedOn, roots[step + 1].IsSwitchedOn) = (false, true));
    }

    private async Task Tell(Node mark)
    {
        Name(mark);
        var place = PlaceOf(mark);
        var isNew = _found.Add(mark);
        if (isNew)
        {
            SoundLoader.PlaySfxFromKey(E1961_SoundKey.Found);
            var look = LookOf(mark);
            Game.Tweens.Kill(look);
            look.Sprite = new Sprite(MoonPictures.Mark(Colors.Blue)) { PixelsPerUnit = look.Sprite!.PixelsPerUnit };
            look.ExSetAlpha(1);
        }
        await Say(place.SaysName);
        foreach (var other in places.Where(static other => LookOf(other).Color.A <= 0))
            ShowMark(other);
        if (isNew)
            await Say(place.Tells);
        if (things.ShowButton())
            await Say(things.goOn);
    }

    /// <summary>Writes how the place is called.</summary>
    private void Name(Node mark)
    {
        effectText.Text = Game.Locales.Text(PlaceOf(mark).Name);
        if (textRoot.IsSwitchedOn)
            return;
        textRoot.IsSwitchedOn = true;
        textRoot.PopUp();
    }

    private MoonPlace PlaceOf(Node mark) => MoonPlace.All[Array.IndexOf(places, mark)];

    private static SpriteRenderer LookOf(Node mark) => mark.Get<SpriteRenderer>()!;

    /// <summary>It blinks until the child has touched its place. The first one comes alone, and the others as soon as one knows what they are for.</summary>
    private static void ShowMark(Node mark)
    {
        var look = LookOf(mark);
        look.ExSetAlpha(1);
        mark.PopUp();
        look.FadeTo(Pale, BlinkSeconds).BackAndForth();
    }
}
