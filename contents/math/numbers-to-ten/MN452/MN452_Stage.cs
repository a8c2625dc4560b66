using Tovana.Common.Script.Manager.API;

namespace Tovana.Contents.Math.MN452;

/// <summary>A wide meadow full of bugs, and a jar.</summary>
public sealed partial class MN452_Stage : StageBase, IKnowsNextMoves
{
    private const float FirstLook = 1, ShowSeconds = 3, BackSeconds = 0.5f, ReminderSeconds = 30, SwipeSeconds = 0.7f, FlySpeed = 400, ShortestFlight = 0.3f, OpenSeconds = 3, CloseSeconds = 0.5f, ChoiceSeconds = 4, GrowSeconds = 0.2f, JarRises = 36, PictureHeight = 600, LookSeconds = 1;
    private const int FirstIsEnough = 3, BeforeJar = 80, PictureOrder = 200;

    public MN452_Main main = null!;
    public BugHunt hunt = null!;
    public List<LoosePiece> bugs = [];
    public Container jar = null!;
    public DropPlace place = null!;
    public BackgroundDrag scroller = null!;

    /// <summary>How wide and high a bug is in the jar, at most.</summary>
    public float bugInJar;

    /// <summary>How many are in the jar.</summary>
    public TextRenderer number = null!;

    /// <summary>Lets all bugs go again.</summary>
    public Node refreshButton = null!;

    /// <summary>The hand pulls from here, where no bug sits.</summary>
    private static readonly Vector3 s_swipe = new(0, 110, 0), s_pull = new(-400, 0, 0);

    /// <summary>They take turns, for those that fly and for those that don't.</summary>
    private static readonly string[] s_wings = [MN452_SoundKey.mn452_insectclick_07, MN452_SoundKey.mn452_insectclick_05], s_feet = [MN452_SoundKey.mn452_insectclick_08, MN452_SoundKey.mn452_insectclick_06];

    private bool _wasFull, _isShowingButtons, _isEmptying, _isEnding, _isLifted, _isUnderFinger;
    private int _count, _most, _fliersTaken, _walkersTaken, _reminders;

    private int Count => place.Pieces.Count;

    protected override async Task Run()
    {
        foreach (var bug in bugs)
        {
            bug.OnBeginDragEvent += (_, _) => Take(bug);
            scroller.GoAlongWith(bug);
            bug.Dropped += Judge;
            bug.Slipped += Judge;
            bug.Settled += () =>
            {
                // The jar travels with the view, and takes them along.
                jar.Lay(bug.Node);
                bug.Node.Get<MN452_Insect>()!.Stay();
            };
        }
        // Some put the number into the jar.
        StaysHere(number.Node.Parent!, () =>
        {
            if (Count < hunt.Bugs)
                SoundLoader.PlayFromKeyIfNonePlaying(MN452_SoundKey.kr_m_na_206_03_Short);
        });
        place.Changed += Renew;
        // An empty jar has nobody to let go.
        WhenTapped(refreshButton, () => BeginAnew().Forget()).ClickPredicate += (_, _) => Count > 0;
        await Pause(FirstLook);
        await Task.WhenAll(Ask(), ShowMeadow());
        OpenTurn(MN452_SoundKey.kr_m_na_206_03);
        ShowHow();
        RemindOfRefresh().Forget();
    }

    private async Task Ask()
    {
        if (hunt.Hello.Length > 0)
        {
            await Say(hunt.Hello);
            await Pause(1);
        }
        BeginTask(MN452_SoundKey.kr_m_na_206_03);
    }

    private async Task ShowMeadow()
    {
        var camera = Game.Screen.MainCamera!.Node;
        camera.MoveXTo(scroller.maxPositionX, ShowSeconds);
        await Pause(ShowSeconds);
        camera.MoveXTo(0, BackSeconds);
        await Pause(BackSeconds);
    }

    /// <summary>The jar comes to meet a finger that is above it, with a bug or without, and opens.</summary>
    protected override void OnUpdate()
    {
        var finger = Game.Screen.MainCamera!.ScreenToWorld(Game.Input.Position);
        // A finger at its foot stays above it when it has risen.
        var isUnder = Game.Input.IsDown() && Interact is { CanInteract: true } && (place.Covers(finger) || (_isLifted && place.Covers(finger + new Vector3(0, JarRises, 0))));
        if (isUnder != _isUnderFinger)
            Lift(_isUnderFinger = isUnder);
        // Whoever only touches the bugs, as if to count them there, sees first how one is caught.
        if (Count == 0 && Game.Input.IsDown())
            _reminders = 0;
    }

    /// <summary>
    /// Whoever waits sees how a bug is caught and how the meadow is pulled, in turns. Whoever has found some only hears that there are more, unless the rest is
    /// in sight.
    /// </summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (Count == hunt.Bugs)
        {
            await SoundLoader.Quiet(token);
            await ShowButtons();
            return;
        }
        if (Count < FirstIsEnough && _reminders++ % 2 == 0)
        {
            await base.OnNoReactionGuideStart(token);
            return;
        }
        var view = Game.Screen.MainCamera!.Node.Position;
        var left = bugs.FindAll(static bug => bug.IsLoose);
        var isToPull = left.Exists(bug => !IsInReach(bug.Node.Position, view.X));
        await Remind(isToPull ? MN452_SoundKey.kr_mn452_na_02_b : MN452_SoundKey.kr_m_na_206_03, token);
        // Whoever has come to the end finds the rest on the way back.
        var pull = left.Exists(bug => bug.Node.Position.X > view.X) ? s_pull : -s_pull;
        var hand = isToPull
            ? HandGuideUtils.Drag(shareData?.HandGuide, view + s_swipe, view + s_swipe + pull, SwipeSeconds)
            : HandGuideUtils.Show(shareData?.HandGuide, new Move.Drag(left[0].Node, () => place.Node.Position));
        if (hand is not null)
            await hand.SequenceToUniTask(token);
    }

    /// <summary>A few bugs are enough for whoever only wants to see the end.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (Interact is not { CanInteractAndNotInteracting: true })
            return [];
        var view = Game.Screen.MainCamera!.Node.Position.X;
        var near = bugs.Where(bug => bug.IsLoose && IsInReach(bug.Node.Position, view)).MinBy(bug => MathF.Abs(bug.Node.Position.X - view));
        return Count >= FirstIsEnough || near is null ? [new Move.Confirm()] : [new Move.Drag(near.Node, () => place.Node.Position)];
    }

    /// <summary>Whether it is on the screen, and neither behind the jar nor behind what stands beside it.</summary>
    private static bool IsInReach(Vector3 bug, float view) => MathF.Abs(bug.X - view) is < 600 and var aside && (bug.Y > -60 || aside > 330);

    private void Take(LoosePiece bug)
    {
        SoundLoader.PlaySfxFromKey(bug.Node.Get<MN452_Insect>()!.flies ? s_wings[_fliersTaken++ % 2] : s_feet[_walkersTaken++ % 2]);
        bug.Node.ScaleTo(bug.Node.Get<MN452_Insect>()!.Size, GrowSeconds);
    }

    private void Lift(bool isLifted)
    {
        if (_isLifted == isLifted)
            return;
        _isLifted = isLifted;
        SoundLoader.PlaySfxFromKey(MN452_SoundKey.mn452_insectcontainerlid_06);
        jar.Node.MoveLocalYTo(isLifted ? JarRises : 0, GrowSeconds).Ease(Ease.OutBack);
        (isLifted ? jar.Open() : jar.Close()).Forget();
    }

    private void Judge(Drop drop)
    {
        Lift(false);
        var bug = drop.Piece.Node;
        if (!drop.IsRight)
        {
            if (bug.Get<MN452_Insect>()!.IsInJar)
                SoundLoader.PlaySfxFromKey(MN452_SoundKey.mn452_insectsuccess_05);
            drop.Piece.GoHome(MathF.Max(ShortestFlight, Vector3.Distance(bug.LocalPosition, drop.Piece.Home) / FlySpeed)).Forget();
            return;
        }
        Hit();
        bug.Get<MN452_Insect>()!.Play("idle");
        var size = bug.Get<SkeletonRenderer>()!.LocalBounds.Size;
        bug.ScaleTo(bugInJar / MathF.Max(bugInJar, MathF.Max(size.X, size.Y)), GrowSeconds);
        SoundLoader.PlaySfxFromKey(MN452_SoundKey.mn452_insectsuccess_05);
        APIManager.Instance.StartForVibrateDevice(0.2f, 0.5f);
        Node.Effect(Particles.SmallTwinkle, order: BeforeJar).PlayOnce(bug.Position);
        if (Count == 1)
            main.OfferEnd(() => End().Forget());
        Tell().Forget();
    }

    /// <summary>The board tells how many are in the jar; whoever takes one out again hears how many are left.</summary>
    private void Renew()
    {
        // Whoever takes the last one out has it in the picture all the same.
        if (Count == 0 && !_isEmptying)
            main.TakePicture();
        var isLess = Count < _count;
        _count = Count;
        _most = System.Math.Max(_most, Count);
        number.Text = $"{Count * hunt.Each}";
        number.Node.PopUp(1, from: 0.5f).Ease(Ease.OutElastic);
        if (isLess && Count > 0 && !_isEmptying && !_isShowingButtons)
            SoundLoader.PlayFromKey(hunt.Numbers[Count - 1]);
    }

    private async Task Tell()
    {
        // Nobody counts while the buttons are shown.
        if (_isShowingButtons)
            return;
        var isFull = Count == hunt.Bugs;
        await Say(hunt.Numbers[Count - 1]);
        // Somebody may have got out meanwhile.
        if (isFull && Count == hunt.Bugs && !_wasFull)
            await ShowButtons();
    }

    /// <summary>The first full jar: the bugs may go, and come back, or this is the end.</summary>
    private async Task ShowButtons()
    {
        _wasFull = _isShowingButtons = true;
        try
        {
            await ShowBoth();
        }
        finally
        {
            _isShowingButtons = false;
        }
    }

    private async Task ShowBoth()
    {
        await Say(MN452_SoundKey.kr_mn452_na_04_a);
        await Pause(1);
        if (!CanChoose())
            return;
        var freed = Task.WhenAll(Say(MN452_SoundKey.kr_mn452_na_05_b), Pause(ChoiceSeconds));
        if (HandGuideUtils.Click(shareData?.HandGuide, refreshButton.Position) is { } hand)
            await hand.SequenceToUniTask(Visit);
        await freed;
        if (!CanChoose())
            return;
        var kept = Say(MN452_SoundKey.KeepPicture);
        await HandGuideUtils.ShowTick(Visit);
        await kept;

        bool CanChoose() => Count == hunt.Bugs && Interact!.CanInteract;
    }

    private async Task BeginAnew()
    {
        Interact!.CanInteract = false;
        main.TakePicture();
        await SetFree();
        ReopenTurn();
    }

    private async Task SetFree()
    {
        SoundLoader.PlaySfxFromKey(MN452_SoundKey.mn452_refresh_06);
        SoundLoader.PlayFromKey(MN452_SoundKey.SetFree);
        Lift(true);
        _isEmptying = true;
        foreach (var bug in place.Pieces.ToArray())
            bug.GoHome().Forget();
        _isEmptying = false;
        await Pause(OpenSeconds);
        Lift(false);
        await Pause(CloseSeconds);
    }

    /// <summary>Now and then the button swells with which the bugs go free.</summary>
    private async Task RemindOfRefresh()
    {
        while (true)
        {
            await Pause(ReminderSeconds);
            if (Count > 0 && Interact!.CanInteract)
                refreshButton.Pulse(1.1f, 1, 2);
        }
    }
}
