namespace Tovana.Contents.Math.MO676;

/// <summary>Above the clouds the sister becomes the sun and the brother the moon.</summary>
public sealed class MO676_Result : FennikArithmeticResult
{
    private const float Second = 1;

    /// <summary>The children as they come, and in their new clothes.</summary>
    public SkeletonRenderer boy1 = null!, girl1 = null!, boy2 = null!, girl2 = null!;

    public ParticleSystem twinkleParticle = null!, explosionParticle = null!;

    /// <summary>The night, which comes from the left.</summary>
    public Node leftSkyBg = null!;

    public SpriteRenderer moon = null!, sun = null!;

    /// <summary>The tiger that couldn't wait any longer.</summary>
    public SkeletonRenderer failTiger = null!;

    protected override void SetScene(bool isClear)
    {
        foreach (var later in new[] { boy2.Node, girl2.Node, leftSkyBg, moon.Node, sun.Node })
            later.IsSwitchedOn = false;
        failTiger.State.Set(0, "idle", loop: true);
    }

    protected override async Task PlayClear()
    {
        Both("correct01");
        await Pause(MathF.Max(Second, SoundLoader.PlayFromKey(MO676_SoundKey.Safe)));
        SoundLoader.PlayFromKey(MO676_SoundKey.kr_3m_male_03_01);
        SoundLoader.PlayFromKey(MO676_SoundKey.kr_3m_fema_03_03);
        Both("clear");
        await Pause(Second);

        SoundLoader.PlayFromKey(MO676_SoundKey.mm609_transform2_2);
        twinkleParticle.PlayOnce();
        (boy1.Node.IsSwitchedOn, girl1.Node.IsSwitchedOn) = (false, false);
        (boy2.Node.IsSwitchedOn, girl2.Node.IsSwitchedOn) = (true, true);
        await Pause(2 * Second);

        SoundLoader.PlayFromKey(MO676_SoundKey.mm609_transform_4);
        explosionParticle.PlayOnce();
        leftSkyBg.IsSwitchedOn = true;
        leftSkyBg.MoveLocalXTo(leftSkyBg.LocalPosition.X + 1200, Second).Ease(Ease.Linear);
        await Pause(Second / 2);
        await Task.WhenAll(Rise(girl2, sun), Rise(boy2, moon));

        void Both(string animation)
        {
            boy1.State.Set(0, animation, loop: true);
            girl1.State.Set(0, animation, loop: true);
        }
    }

    protected override Task Lose()
    {
        SoundLoader.PlayFromKey(MO676_SoundKey.kr_3m_fema_02_03);
        SoundLoader.PlayFromKey(MO676_SoundKey.ld406_02_tiger_01);
        failTiger.State.PlayOnce("jump");
        return Pause(Second);
    }

    protected override Task PlayFail()
    {
        failTiger.State.Set(0, "sleep", loop: true);
        return Pause(SoundLoader.PlayFromKey(MO676_SoundKey.yawn));
    }

    /// <summary>Flies up and becomes a light in the sky.</summary>
    private static async Task Rise(SkeletonRenderer child, SpriteRenderer light)
    {
        await child.Node.MoveTo(light.Node.Position, Second).Finished(child.Lifetime.Token);
        child.Node.IsSwitchedOn = false;
        await light.Node.ExFadeActive(true, Second).Finished(light.Lifetime.Token);
    }
}
