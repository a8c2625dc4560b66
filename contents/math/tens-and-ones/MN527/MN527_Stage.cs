namespace Tovana.Contents.Math.MN527;

/// <summary>A fork with two jewels: the bigger number shows the way.</summary>
public sealed class MN527_Stage : ForkStage
{
    private static readonly Vector2 s_stop = new(-150, 60);
    private static readonly string[] s_regrets = ["wrong", "refusal"];

    public MN527_Jewel[] jewels = [];

    protected override float SecondsAfterMistake => 0.8f;

    protected override IReadOnlyList<Gate> Gates => jewels;

    protected override Task Begin()
    {
        Interact!.OnCanInteractChange += canTouch =>
        {
            foreach (var jewel in jewels)
                jewel.IsOpen = canTouch;
        };
        GiveTask(MN527_SoundKey.Fork[Index - 1]);
        if (Index == 1)
            foreach (var sign in jewels.SelectMany(static jewel => jewel.Signs))
                sign.Pulse(1.3f, 0.6f, 2);
        return Task.CompletedTask;
    }

    protected override Task Fail(Gate gate)
    {
        gate.Node.SayNo();
        SoundLoader.PlaySfxFromKey(MN527_SoundKey.c0361_12_blockfail);
        hero.State.PlayOnce(Game.Random.Pick(s_regrets));
        // The second time it is told by the tens.
        return MissAndReply(Misses > 0 ? MN527_SoundKey.Smaller.Of(gate.Number) : "");
    }

    protected override async Task Pass(Gate gate)
    {
        var smaller = Gates.Single(other => other != gate);
        SoundLoader.PlaySfxFromKey(MN527_SoundKey.mn607_07_marimba);
        hero.State.Set(0, "correct", loop: true);
        var comparison = $"{gate.Number} > {smaller.Number}";
        await Task.WhenAll(Formula.Learn([comparison]), Pause(0.5f));
        await Explain(comparison, gate.Node, smaller.Node, gate.Node);
        SoundLoader.PlaySfxFromKey(MN527_SoundKey.mn609_12_shakestar);
        // The hero takes only the jewel that leads on.
        foreach (var sign in smaller.Signs)
            sign.ExFadeActive(false, 0.5f);
        gate.Open();
        await Pause(1);
        await WalkTo(gate, s_stop, MN527_SoundKey.lm403_01_walking_crop);
        Node.Effect(Particles.Stars, order: 50).PlayOnce(gate.Node.Position);
        hero.State.Set(0, "correct", loop: true);
        await Pause(hero.CallInTurn(Cry.Joy));
        await Say(MN527_SoundKey.mn401_02_stageclear);
    }
}
