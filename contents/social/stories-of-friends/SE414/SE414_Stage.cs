namespace Tovana.Contents.Social.SE414;

/// <summary>Hungry friends, and one thing to eat: the child cuts it, and gives everybody a piece.</summary>
public sealed class SE414_Stage : StageBase, IShowsOnCard
{
    private const float Apart = 1.14f, JumpHeight = 160, JumpSeconds = 0.6f, EatSeconds = 1.6f, ComeSeconds = 1, WishSeconds = 0.6f, FullSeconds = 1.5f, Tremble = 10, SpreadSeconds = 0.4f, LieSeconds = 0.2f, SecondsToGoOn = 0.7f, SecondsToLeave = 1, SecondsToLook = 2;

    private ParticleSystem _stars = null!;

    /// <summary>The child has cut somewhere else than along a line.</summary>
    private bool _hasCutBeside;

    public SE414_Guest[] guests = [];
    public CutPicture whole = null!;

    /// <summary>Where the food lies: what is only pushed about there is given to nobody.</summary>
    public DropPlace table = null!;

    /// <summary>How much smaller than drawn the food is.</summary>
    public float size = 0.86f;

    /// <summary>What is said: at first, as the task, when all is cut, and at the end.</summary>
    public string hi = "", task = "", give = "", end = "";

    /// <summary>What is said of the food, what somebody says who would get nothing, if another one had it all, and what is said about it. Only told where that is tried.</summary>
    public string look = "", sad = "", unfair = "";

    /// <summary>What each of them says with its wish; empty where one knows it from the last time.</summary>
    public string[] hungry = [];

    Node IShowsOnCard.OnCard => whole.Node;

    protected override bool IsBegun => whole.IsParted ? base.IsBegun : whole.Lines.Any(static line => line.IsDone);

    protected override async Task Run()
    {
        shareData?.HandGuide?.PressSound = SE414_SoundKey.take;
        await Pause(ComeSeconds);
        Array.ForEach(guests, static guest => guest.Come());
        await Pause(ComeSeconds);
        if (hungry.Length == 0)
        {
            SoundLoader.PlaySfxFromKey(SE414_SoundKey.wish);
            Array.ForEach(guests, static guest => guest.Wish());
        }
        foreach (var (guest, line) in guests.Zip(hungry))
        {
            SoundLoader.PlaySfxFromKey(SE414_SoundKey.wish);
            guest.Wish();
            await Say(line);
            await Pause(WishSeconds);
        }
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(SE414_SoundKey.food);
        whole.Node.IsSwitchedOn = true;
        whole.Node.PopUp();
        if (sad.Length > 0)
            await HaveItAll();
        else
            await Say(hi);
        if (IsFirstStage)
            whole.Node.Pulse();
        HandGuideUtils.Show(shareData?.HandGuide, new Move.Trace(whole.Lines[0].Way));
        GiveTask(task);
        await Sigh(() =>
        {
            SoundLoader.PlaySfxFromKey(SE414_SoundKey.hungry);
            foreach (var guest in guests.Where(static guest => !guest.HasFood))
                guest.Figure.Node.ShakePlace(new(Tremble, 0));
        });
    }

    protected override void OnCreate()
    {
        _stars = Node.Effect(Particles.Stars, order: 90);
        whole.Node.IsSwitchedOn = false;
        whole.Cut += () => AskForMore().Forget();
        whole.Missed += Slip;
        whole.Parted += () => Deal().Forget();
        whole.Surface.Add<DragEventObject>(food => food.OnEndDragEvent += (finger, _) => KeepWhole(finger.WorldPosition));
        WhenTapped(whole.Surface, () =>
        {
            _hasCutBeside = true;
            whole.CutNext();
        });
    }

    /// <summary>The first one gets everything, and the other one is sad.</summary>
    private async Task HaveItAll()
    {
        var (home, greedy, other) = (whole.Node.Position, guests[0], guests[1]);
        await Say(look);
        whole.Node.Pulse(1.2f, SecondsToLook / 2, times: 2);
        await Pause(SecondsToLook);
        SoundLoader.PlaySfxFromKey(SE414_SoundKey.jump);
        whole.Node.ScaleTo(size * 0.5f, JumpSeconds);
        whole.Node.JumpTo(greedy.Plate.Node.Position + new Vector3(0, 40, 0), JumpHeight, JumpSeconds);
        greedy.Figure.Feel(Mood.Glad);
        await Say(hi);
        await Pause(WishSeconds);
        other.Figure.Feel(Mood.Sad);
        await Say(sad);
        await Say(unfair);
        greedy.Figure.Feel(Mood.Surprised);
        SoundLoader.PlaySfxFromKey(SE414_SoundKey.jump);
        whole.Node.ScaleTo(size, JumpSeconds);
        await whole.Node.JumpTo(home, JumpHeight, JumpSeconds).Finished(Visit);
        greedy.Figure.Feel(Mood.Calm);
    }

    /// <summary>Whoever rests after a cut hears that there is another one to make.</summary>
    private async Task AskForMore()
    {
        SoundLoader.PlaySfxFromKey(SE414_SoundKey.cut);
        await Pause(SecondsToGoOn);
        if (!whole.IsParted && !Game.Input.IsDown())
            SoundLoader.PlayFromKeyIfNonePlaying(RestOf(task, isBegun: true) ?? task);
    }

    /// <summary>A cut can't fail: who lets go on the way only goes on.</summary>
    private void Slip()
    {
        SoundLoader.PlaySfxFromKey(SE414_SoundKey.slip);
        SoundLoader.PlayFromKeyIfNonePlaying(SE414_SoundKey.slipped);
    }

    /// <summary>Whoever brings somebody all of it hears that it has to be cut first. A finger that comes out of the food between two plates has gone along a line.</summary>
    private void KeepWhole(Vector3 finger)
    {
        if (!whole.IsParted && Interact is { CanInteractAndNotInteracting: true } && Array.Exists(guests, guest => guest.IsAt(finger)))
            SoundLoader.PlayFromKey(IsBegun ? SE414_SoundKey.halved : SE414_SoundKey.uncut);
    }

    private async Task Deal()
    {
        CloseTurn();
        Hit();
        await Pause(0.3f);
        whole.Spread(Apart, SpreadSeconds);
        await Pause(SpreadSeconds);
        foreach (var part in whole.Parts)
        {
            var piece = part.Add<LoosePiece>();
            piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(SE414_SoundKey.take);
            piece.Dropped += drop => Give(drop).Forget();
            piece.Slipped += static _ => SoundLoader.PlaySfxFromKey(SE414_SoundKey.slip);
            // Nobody has done anything wrong; there's only somebody else who is hungry, too.
            piece.SaysWhenTaken(SE414_SoundKey.enough);
        }
        // It does matter where one cuts, even if the knife has found the line by itself.
        TellAndAsk(_hasCutBeside ? SE414_SoundKey.beside : "", give, whole.Parts);
        if (IsFirstStage)
            ShowStep();
    }

    private async Task Give(Drop drop)
    {
        if (drop.Place == table)
        {
            SoundLoader.PlaySfxFromKey(SE414_SoundKey.slip);
            return;
        }
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(SE414_SoundKey.lie);
        _stars.PlayOnce(drop.Place!.Node.Position);
        var thanks = guests.First(guest => guest.Plate == drop.Place).Thank();
        if (guests.All(static guest => guest.HasFood))
        {
            await Pause(MathF.Max(thanks, FullSeconds));
            await Eat();
            return;
        }
        await Pause(LieSeconds);
        OpenTurn(give);
    }

    private async Task Eat()
    {
        SoundLoader.PlaySfxFromKey(SE414_SoundKey.eat);
        foreach (var guest in guests)
        {
            guest.Figure.State.Set(0, "eat", loop: true);
            guest.Plate.Pieces[0].Node.ExFadeActive(false, EatSeconds);
        }
        var told = Say(end);
        await Pause(EatSeconds);
        foreach (var guest in guests)
            guest.Figure.State.Set(0, "clear", loop: true);
        await told;
        if (!IsLastStage)
        {
            SoundLoader.PlaySfxFromKey(SE414_SoundKey.leave);
            Array.ForEach(guests, static guest => guest.Leave());
            await Pause(SecondsToLeave);
        }
        CompleteStage();
    }
}
