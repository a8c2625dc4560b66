namespace Tovana.Contents.Logic.LM606;

/// <summary>The cook grates cheese over a pizza.</summary>
public sealed class LM606_Intro : StageBase
{
    private const float HappySeconds = 0.6f;

    public SkeletonRenderer chef = null!;

    /// <summary>The cheese that falls.</summary>
    public ParticleSystem cheese = null!;

    protected override async Task Run()
    {
        Interact!.CanInteract = false;
        chef.State.Set(0, "brush", loop: true);
        cheese.Play();
        await Say(LM606_SoundKey.narr_0);
        cheese.Stop();
        chef.State.Set(0, "clear", loop: true);
        await Pause(HappySeconds);
        CompleteStage();
    }
}
