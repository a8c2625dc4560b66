namespace Tovana.Contents.Coding.C0865.Scripts;

/// <summary>The puppy jumps through a hoop.</summary>
public sealed class C0865_Stage05 : C0865_Stage
{
    private const float Pace = 1200;

    public DogCourse hoop = null!;

    protected override async Task Help()
    {
        Bring(hoop.Node);
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(C0865_SoundKey.c0863_hurdle);
        dog.State.Set(0, "run", loop: true);
        await hoop.Pass(dog, Pace, UntilEnough);
        dog.State.Set(0, "greeting", loop: true);
        SoundLoader.PlaySfxFromKey(C0865_SoundKey.c0862_bigdog);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        hoop.Node.IsSwitchedOn = false;
    }
}
