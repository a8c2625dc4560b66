using Tovana.Contents.Logic.LD409.Scripts;
using Tovana.Modules.Common.Sequences;

namespace Tovana.Contents.Logic.LD409;

/// <summary>A vehicle lacks some parts. The child brings one after the other; then the driver says goodbye, and it leaves.</summary>
public sealed class LD409_Stage : PartStage
{
    private const float Away = 1900, AwaySeconds = 2.6f;

    /// <summary>Sits in the vehicle, and speaks for it.</summary>
    public Passenger driver = null!;

    /// <summary>What is heard when it leaves.</summary>
    public string byeBye = "";

    /// <summary>Whether it rises into the sky.</summary>
    public bool isRising;

    /// <summary>Looks on, and leaps for joy at the end.</summary>
    public SkeletonRenderer? whale;

    private ParticleSystem _paper = null!, _smoke = null!;

    protected override PartSounds Sounds { get; } =
        new(LD409_SoundKey.answerbuttonclick, LD409_SoundKey.fail, LD409_SoundKey.answermovecomplete, LD409_SoundKey.complete);

    protected override void OnCreate()
    {
        base.OnCreate();
        (_paper, _smoke) = (Node.Effect(Particles.Confetti), Node.Effect(Particles.Puff));
    }

    protected override Task Come()
    {
        driver.State.PlayOnce("greeting");
        return Say(hi);
    }

    protected override Task Enjoy()
    {
        SoundLoader.PlaySfxFromKey(Sounds.Joy);
        _paper.PlayOnce();
        driver.State.PlayOnce("correct");
        return Say(smile);
    }

    protected override async Task Leave()
    {
        SoundLoader.PlaySfxFromKey(byeBye);
        _smoke.PlayOnce(hero.Node.Position);
        whale?.State.PlayOnce("jump");
        hero.State.Set(0, "move", loop: true);
        if (isRising)
            hero.Node.MoveYTo(hero.Node.Position.Y + Away, AwaySeconds).Ease(Ease.InQuad);
        else
            hero.Node.MoveXTo(hero.Node.Position.X + Away, AwaySeconds).Ease(Ease.InQuad);
        await Pause(AwaySeconds);
    }
}
