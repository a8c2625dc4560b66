namespace Tovana.Contents.Coding.C0865.Scripts;

/// <summary>The puppy pushes a toy that always stands up again, until a bone jumps out.</summary>
public sealed class C0865_Stage03 : C0865_Stage
{
    private const float Lean = 32, PushSeconds = 0.35f, Aside = 210, Slide = 45, Head = 240, LeapHeight = 130, LeapSeconds = 0.7f, LookSeconds = 1.07f;

    /// <summary>Before the puppy's nose, seen from its feet.</summary>
    private static readonly Vector3 s_nose = new(175, 32, 0);

    public Node rolyPoly = null!, bone = null!;

    protected override async Task Help()
    {
        Bring(rolyPoly);
        await Pause(0.5f);
        await Task.WhenAll(dog.Go(rolyPoly.Position - new Vector3(Aside, 0, 0), Gait.Run, UntilEnough), Pause(LookSeconds));
        dog.State.PlayOnce("touch");
        foreach (var angle in new[] { -Lean, Lean * 0.7f, -Lean * 0.4f })
        {
            SoundLoader.PlaySfxFromKey(C0865_SoundKey.c0865_jump);
            rolyPoly.MoveBy(new(Slide, 0), PushSeconds);
            await rolyPoly.TurnLocalTo(angle, PushSeconds).Ease(Ease.InOutQuad).Finished(UntilEnough);
        }
        rolyPoly.TurnLocalTo(0, PushSeconds);
        bone.Position = rolyPoly.Position + new Vector3(0, Head, 0);
        bone.IsSwitchedOn = true;
        SoundLoader.PlaySfxFromKey(C0865_SoundKey.c0262_01_waterpop);
        await bone.JumpTo(dog.Node.Position + s_nose, LeapHeight, LeapSeconds).Finished(UntilEnough);
        // It is still eating while Bimo speaks of it.
        dog.State.Set(0, "eat", loop: true);
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(C0865_SoundKey.ld401_02_eat);
        await Pause(0.5f);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        (rolyPoly.IsSwitchedOn, bone.IsSwitchedOn) = (false, false);
    }
}
