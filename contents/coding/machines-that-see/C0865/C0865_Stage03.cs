namespace Tovana.Contents.Coding.C0865.Scripts;

/// <summary>The puppy pushes a toy that always stands up again, until a bone jumps out.</summary>
public sealed class C0865_Stage03 : C0865_Stage
{
    private const float Lean = 32, PushSeconds = 0.35f, Aside = 210;

    public Node rolyPoly = null!, bone = null!;

    protected override async Task Help()
    {
        Bring(rolyPoly);
        await Pause(0.7f);
        await dog.Go(rolyPoly.Position - new Vector3(Aside, 0, 0), Gait.Run, Visit);
        dog.State.PlayOnce("touch");
        foreach (var angle in new[] { -Lean, Lean * 0.7f, -Lean * 0.4f })
        {
            SoundLoader.PlaySfxFromKey(C0865_SoundKey.c0865_jump);
            await rolyPoly.TurnLocalTo(angle, PushSeconds).Ease(Ease.InOutQuad).Finished(Visit);
        }
        rolyPoly.TurnLocalTo(0, PushSeconds);
        bone.IsSwitchedOn = true;
        await bone.MoveTo(dog.Node.Position + new Vector3(90, 40, 0), 0.6f).Ease(Ease.OutQuad).Finished(Visit);
        dog.State.Set(0, "eat", loop: true);
        SoundLoader.PlaySfxFromKey(C0865_SoundKey.ld401_02_eat);
        await Pause(1.2f);
        bone.ExFadeActive(false, 0.3f);
        dog.State.Set(0, "greeting", loop: true);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        (rolyPoly.IsSwitchedOn, bone.IsSwitchedOn) = (false, false);
    }
}
