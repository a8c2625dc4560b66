namespace Tovana.Contents.Coding.C1265;

/// <summary>
/// A school for dogs: when the child turns its head they run to the obstacles. Then each is called back. A whistle sends them, too: for whoever has no camera, or has
/// waited in vain.
/// </summary>
public sealed class C1265_Phase3_1 : C1265_Game
{
    /// <summary>So far the head has to turn, in degrees. The finder still sees a face then.</summary>
    private const float Turned = 20;

    private const float LookSeconds = 1, RestSeconds = 0.5f;

    public FaceMirror mirror = null!;
    public Node whistle = null!;
    public SkeletonRenderer trainer = null!;
    public IReadOnlyList<C1265_Dog> dogs = [];
    public IReadOnlyList<DogPlace> places = [];

    private bool _isKnown;

    private bool IsAwaited => base.NextMoves().Any(move => move is Move.Tap tap && tap.Thing == whistle);

    protected override bool ExplainsFirst => true;

    public override Task? Help(CancellationToken token)
    {
        if (IsAwaited)
            ShowWhistle();
        return base.Help(token);
    }

    public override string? FindReminder(int hints) => IsAwaited && mirror.HasCamera ? C1265_SoundKey.TurnOrWhistle : base.FindReminder(hints);

    protected override async Task Introduce()
    {
        foreach (var dog in dogs)
            dog.Rest();
        whistle.IsSwitchedOn = false;
        await mirror.Open(c1265Share.cameraPermissionChecker);
        // Where nobody is seen in it, it is only in the way.
        mirror.Node.IsSwitchedOn = mirror.HasCamera;
        await Pause(LookSeconds);
        if (!_isKnown)
            await Say(C1265_SoundKey.kr_c1265_na3_18);
        _isKnown = true;
    }

    protected override async Task Play()
    {
        if (!mirror.HasCamera)
            ShowWhistle();
        Stage.GiveTask(mirror.HasCamera ? C1265_SoundKey.kr_c1265_na3_20 : C1265_SoundKey.WhistleTask);
        // Only whoever is seen can turn its head.
        mirror.lostNarration = C1265_SoundKey.kr_c1265_na3_04;
        await Choose(whistle);
        mirror.lostNarration = "";
        whistle.Pulse();
        trainer.State.PlayOnce("shout");
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.Whistle);
        await Task.WhenAll(dogs.Zip(places.ExShuffle()).Select(pair => pair.First.RunTo(pair.Second, Visit)));
        // Now only the dogs answer.
        whistle.IsSwitchedOn = false;
        await Pause(RestSeconds);
        Stage.GiveTask(C1265_SoundKey.kr_c1265_na3_19);
        var away = dogs.Select(static dog => dog.Node).ToList();
        while (away.Count > 0)
        {
            // The hand shows any of them.
            var called = await Choose([.. away.ExShuffle()]);
            away.Remove(called);
            SoundLoader.PlaySfxFromKey(C1265_SoundKey.Bark);
            var coming = called.Get<C1265_Dog>()!.ComeBack(Visit);
            if (away.Count == 0)
                await coming;
            else
                coming.Forget();
        }
        trainer.State.PlayOnce("cheer");
        await Say(C1265_SoundKey.kr_c1265_na3_21);
        await Pause(RestSeconds);
    }

    protected override void OnUpdate()
    {
        if (mirror.Face is { } face && face.Turn > Turned && mirror.HasCamera)
            Take(whistle);
    }

    private void ShowWhistle()
    {
        if (whistle.IsSwitchedOn)
            return;
        whistle.IsSwitchedOn = true;
        whistle.PopUp();
    }

    protected override void OnExit()
    {
        mirror.Close();
        base.OnExit();
    }
}
