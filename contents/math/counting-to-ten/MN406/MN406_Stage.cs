namespace Tovana.Contents.Math.MN406;

/// <summary>Bugs who want to fly wait in a queue. The child puts one after the other into the balloon; then it flies away with them.</summary>
public sealed class MN406_Stage : StageBase
{
    private const float FarAway = 1300, WalkSeconds = 2, StepSeconds = 0.7f, HomeSeconds = 1, Apart = 0.2f, RocketSeconds = 2, NumberSeconds = 1, FlySeconds = 2.5f, WaveSeconds = 1.5f, TwoSteps = 0.24f;
    private const int Behind = 30, Before = 45, Footsteps = 12;

    /// <summary>From the front of the queue to its end.</summary>
    public List<LoosePiece> bugs = [];
    public Node balloon = null!;

    /// <summary>It stays on the ground.</summary>
    public Node shadow = null!;
    public DropPlace dropArea = null!;
    public TextRenderer number = null!;

    /// <summary>What a bug says at the beginning.</summary>
    public string narr = "";

    private Vector3[] _queue = [];
    private int _count;

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var bug in bugs)
        {
            bug.Dropped += drop => Judge(bug, drop.IsRight);
            bug.Tapped += _ =>
            {
                Game.Tweens.Kill(bug.Node);
                SoundLoader.PlaySfxFromKey(Game.Random.Pick(MN406_SoundKey.bugVoices));
                bug.Settle(dropArea);
                Judge(bug, true);
            };
            bug.OnBeginDragEvent += (_, _) =>
            {
                // It may still be walking up.
                Game.Tweens.Kill(bug.Node);
                SoundLoader.PlaySfxFromKey(MN406_SoundKey.mo523_03_dragtouch);
                SoundLoader.PlaySfxFromKey(Game.Random.Pick(MN406_SoundKey.bugVoices));
            };
            // It goes back on its own feet, and can be taken on its way.
            bug.StaysWhenWrong = true;
            bug.Moves("touch");
        }
        WhenTapped(number.Node, () =>
        {
            // Whoever taps on and on hears each number to its end.
            if (Game.Tweens.IsAnyPlaying(number.Node))
                return;
            number.Node.Pulse(1.2f, 0.6f);
            SoundLoader.PlayFromKey(MN406_SoundKey.dropNumbers[_count - 1]);
            // To whoever is counting it sounds like one more bug, and others think that this is all.
            AskAgain();
        });
        SoundLoader.PlaySfxFromKey(MN406_SoundKey.balloonAppear);
        balloon.ExFadeTo(1, 1);
        shadow.ExFadeTo(1, 1);
        await Pause(1);
        Patter().Forget();
        ShowNumber().Forget();
        for (var i = 0; i < bugs.Count; i++)
        {
            if (i > 0)
                await Pause(Apart);
            Walk(bugs[i], _queue[i], WalkSeconds).Forget();
        }
        await Pause(WalkSeconds);
        // It answers as long as it is in sight, also while it flies away.
        WhenTouched(balloon, _ =>
        {
            balloon.ShakePlace(new(12, 4));
            SoundLoader.PlaySfxFromKey(MN406_SoundKey.touchBalloon);
        });
        OpenTurn(narr);
    }

    protected override void OnCreate()
    {
        (_queue, _count) = ([.. bugs.Select(static bug => bug.Node.LocalPosition)], bugs.Count);
        number.Node.IsSwitchedOn = false;
        balloon.ExSetAlpha(0);
        shadow.ExSetAlpha(0);
        foreach (var bug in bugs)
            bug.Node.LocalPosition -= new Vector3(FarAway, 0, 0);
    }

    /// <summary>The balloon shows how many want to fly. At the first one the child hears before that what this is about.</summary>
    private async Task ShowNumber()
    {
        if (!IsFirstStage)
        {
            await Pause(WalkSeconds);
            number.Node.PopUp();
            BeginTask(narr);
            return;
        }
        BeginTask(narr);
        await SoundLoader.Quiet(Visit);
        await Pause(0.3f);
        number.Node.PopUp();
        // Whoever has begun is counting already.
        if (bugs.Count == _count)
            SoundLoader.PlayFromKeyIfNonePlaying(MN406_SoundKey.dropNumbers[_count - 1]);
    }

    /// <summary>Small feet, left and right.</summary>
    private async Task Patter()
    {
        for (var i = 0; i < Footsteps; i += 2)
        {
            SoundLoader.PlaySfxFromKey(MN406_SoundKey.bugStep_0);
            await Pause(TwoSteps);
        }
    }

    private async Task Walk(LoosePiece bug, Vector3 to, float seconds)
    {
        // It may be on its way to another place.
        Game.Tweens.Kill(bug.Node);
        var figure = bug.Node.Get<SkeletonRenderer>()!;
        figure.State.Set(0, "walk", loop: true);
        bug.KeepHome(to);
        await bug.Node.MoveLocalTo(to, seconds).Ease(Ease.Linear).Finished(Visit);
        // Whoever was taken on the way has something else to do now.
        if (bug.IsLoose)
            figure.State.Set(0, "idle", loop: true);
    }

    private void Judge(LoosePiece bug, bool isRight)
    {
        if (!isRight)
        {
            SoundLoader.PlaySfxFromKey(MN406_SoundKey.dropBad);
            Walk(bug, _queue[bugs.IndexOf(bug)], HomeSeconds).Forget();
            MissAndReply(MN406_SoundKey.BesideBasket).Forget();
            return;
        }
        Hit();
        SoundLoader.PlaySfxFromKey(MN406_SoundKey.dropGood);
        var figure = bug.Node.Get<SkeletonRenderer>()!;
        figure.State.Set(0, "clear", loop: true);
        // From the hand right into the basket: between its two sides.
        bug.PutDown();
        figure.SortingOrder = dropArea.Pieces.Count % 2 == 0 ? Behind : Before;
        bug.Node.ScaleTo(_count > 3 ? 0.64f : 0.7f, 0.4f);
        var place = bugs.IndexOf(bug);
        bugs.RemoveAt(place);
        for (var i = place; i < bugs.Count; i++)
            MoveUp(bugs[i], (i - place + 1) * Apart).Forget();
        Count(bug).Forget();
    }

    /// <summary>Whoever stood behind goes one place further, as soon as there is room before it.</summary>
    private async Task MoveUp(LoosePiece bug, float later)
    {
        bug.KeepHome(_queue[bugs.IndexOf(bug)]);
        await Pause(later);
        if (bug.IsLoose)
            await Walk(bug, _queue[bugs.IndexOf(bug)], StepSeconds);
    }

    private async Task Count(LoosePiece bug)
    {
        var isFull = bugs.Count == 0;
        Interact!.CanInteract = !isFull;
        SoundLoader.PlayFromKey(MN406_SoundKey.dropNumbers[_count - bugs.Count - 1]);
        if (!isFull)
            return;
        foreach (var passenger in dropArea.Pieces)
            passenger.Node.Parent = balloon;
        SoundLoader.PlaySfxFromKey(MN406_SoundKey.stageClear);
        LightFireworks();
        await Pause(RocketSeconds);
        // Whoever was quick hasn't seen it yet.
        number.Node.IsSwitchedOn = true;
        number.Node.Pulse(1.2f, 0.6f);
        await Task.WhenAll(Say(MN406_SoundKey.endingNumbers[_count - 3]), Fly());
        CompleteStage();
    }

    private void LightFireworks() => Node.Effect(Particles.Firework, order: 5).PlayOnce();

    /// <summary>Once its number has been heard, it takes all of them along.</summary>
    private async Task Fly()
    {
        await Pause(NumberSeconds);
        LightFireworks();
        SoundLoader.PlaySfxFromKey(MN406_SoundKey.balloonFly);
        SoundLoader.PlaySfxFromKey(MN406_SoundKey.bugVoices_0);
        SoundLoader.PlaySfxFromKey(MN406_SoundKey.lectureClear);
        shadow.ScaleTo(0.5f, FlySeconds);
        shadow.ExFadeTo(0, FlySeconds);
        await balloon.MoveBy(new(0, FarAway), FlySeconds).Ease(Ease.InSine).Finished(Visit);
        await Pause(WaveSeconds);
    }
}
