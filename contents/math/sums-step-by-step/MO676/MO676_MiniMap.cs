namespace Tovana.Contents.Math.MO676;

/// <summary>Two children climb a rope together, and below them waits a tiger.</summary>
public sealed class MO676_MiniMap : FennikArithmeticMiniMap
{
    private const float ClimbingSpeed = 0.5f, DanglingSpeed = 3;

    /// <summary>Climbs with the boy.</summary>
    public SkeletonRenderer girl = null!;

    public MO676_Tiger tiger = null!;

    /// <summary>Glitters behind the children while they climb.</summary>
    public ParticleSystem correctTrailParticles = null!;

    public override void ResetGame()
    {
        base.ResetGame();
        tiger.AnimationState = EAnimationState.Walk;
    }

    /// <summary>Only the first right answer brings them up.</summary>
    public override Task StartReady() => Task.CompletedTask;

    public override async Task MoveCharacter(bool isClear)
    {
        if (isClear)
        {
            tiger.AnimationState = EAnimationState.Sad;
            correctTrailParticles.PlayOnce(seconds: StepSeconds);
        }
        await base.MoveCharacter(isClear);
        await Pause(1);
        tiger.AnimationState = EAnimationState.Walk;
    }

    /// <summary>They never let go of the rope. When something is wrong, they dangle, and the tiger reaches for them.</summary>
    public override void PlayCharacterAnimation(string stateName)
    {
        if (stateName == "Fail")
            tiger.AnimationState = EAnimationState.FrontPaws;
        foreach (var child in new[] { miniAnim, girl })
            child.State.Set(0, stateName == "Walk" ? "climb" : "hang", loop: true).TimeScale = stateName switch { "Walk" => ClimbingSpeed, "Fail" => DanglingSpeed, _ => 1 };
    }
}
