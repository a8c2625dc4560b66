namespace Tovana.Contents.Math.MN407.Scripts;

/// <summary>As many fish as hooks: each belongs to the one with its number.</summary>
public sealed class MN407_Stage : StageBase
{
    private const float Above = 900, Pull = 90;

    public List<MN407Fish> fishList = [];
    public List<MN407Hook> ropeList = [];

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        foreach (var one in fishList.Concat<MN407Catch>(ropeList))
            one.piece.Dropped += drop => FishingCheck(one, drop);
        Begin().Forget();
    }

    protected override void OnCreate()
    {
        foreach (var rope in ropeList)
        {
            rope.piece.KeepHome();
            rope.Node.LocalPosition += new Vector3(0, Above, 0);
        }
    }

    private async Task Begin()
    {
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(MN407_SoundKey.WaterDrop);
        foreach (var rope in ropeList)
            rope.Node.MoveBy(new(0, -Above), 1.5f).Ease(Ease.OutBack);
        await Pause(1.5f);
        foreach (var fish in fishList)
            fish.IsSwimming = true;
        await Say(IsFirstStage ? MN407_SoundKey.Narration : MN407_SoundKey.NarrationNext);
        OpenTurn();
    }

    private void FishingCheck(MN407Catch carried, Drop drop)
    {
        var pair = new[] { carried, drop.Place?.Node.Get<MN407Catch>() };
        if (pair.OfType<MN407Fish>().FirstOrDefault() is not { } fish || pair.OfType<MN407Hook>().FirstOrDefault() is not { } hook)
            return;
        if (drop.IsRight)
        {
            Fish(fish, hook).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(MN407_SoundKey.FailBubble);
        fish.figure.State.PlayOnce("wrong");
        MissAndHelp();
    }

    private async Task Fish(MN407Fish fish, MN407Hook hook)
    {
        Hit();
        foreach (var one in new MN407Catch[] { fish, hook })
        {
            // It may have been on its way home.
            Game.Tweens.Kill(one.Node);
            one.Clear();
        }
        var isLast = fishList.TrueForAll(static fish => fish.IsClear);
        Interact!.CanInteract = !isLast;
        SoundLoader.PlaySfxFromKey(MN407_SoundKey.Catch);
        hook.Node.MoveLocalTo(hook.piece.Home + new Vector3(0, Pull, 0), 0.8f).Ease(Ease.OutBack);
        fish.Node.Parent = hook.Node;
        fish.Node.MoveLocalTo(new Vector3(0, -150, 0), 0.4f);
        fish.figure.State.PlayOnce("correct");
        await Pause(0.4f);
        hook.Node.Pulse();
        await Say($"Narration{fish.number}");
        if (!isLast)
            return;
        await Pause(0.5f);
        await Say(MN407_SoundKey.StageClear);
        CompleteStage();
    }
}
