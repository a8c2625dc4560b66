namespace Tovana.Contents.Logic.LS411;

/// <summary>A friend and a juice machine: the fruit becomes two glasses of juice, one for the friend and one for the child.</summary>
public sealed class LS411StageClear : Component
{
    private const float SqueezeSeconds = 1.5f, FullSeconds = 0.5f, FlySeconds = 1, OfferAfter = 0.3f, ComeSeconds = 0.5f, Below = 1000, GlassHeight = 105;

    public SkeletonRenderer hero = null!;
    public JuiceMachine machine = null!;

    public Color juice;

    public void Act(string animation) => hero.State.PlayOnce(animation);

    /// <summary>The machine comes up from below.</summary>
    public async Task Come(CancellationToken token)
    {
        var place = machine.Node.LocalPosition;
        machine.Node.IsSwitchedOn = true;
        await machine.Node.MoveLocalTo(place, ComeSeconds).From(place - new Vector3(0, Below, 0)).Finished(token);
    }

    /// <summary>The fruit jumps into the machine.</summary>
    public Task Take(Node fruit, CancellationToken token)
    {
        SoundLoader.PlayFromKey(LS411_SoundKey.jump);
        return machine.Take(fruit, token);
    }

    /// <summary>The machine fills two glasses, and one of them flies into the friend's hand.</summary>
    public async Task PlayClearAnimation(CancellationToken token)
    {
        SoundLoader.PlayFromKey(LS411_SoundKey.machine);
        await machine.Squeeze(juice, SqueezeSeconds, token);
        await Wait.Seconds(FullSeconds, token);
        SoundLoader.PlayFromKey(LS411_SoundKey.whoosh);
        var glass = machine.Glasses[0].Node;
        await glass.JumpTo(hero.Bone("hand").Position, 160, FlySeconds).Finished(token);
        SoundLoader.PlayFromKey(LS411_SoundKey.bell);
        Node.Effect(Particles.Burst).PlayOnce(hero.Bone("hand").Position);
        glass.IsSwitchedOn = false;
        hero.Hold(Things.Glass(0.8f, juice), GlassHeight);
    }

    /// <summary>The other glass is for the child.</summary>
    public void Offer()
    {
        Act("wink");
        machine.Glasses[^1].Node.Pulse(1.15f, times: 2).After(OfferAfter);
    }
}
