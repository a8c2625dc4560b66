/*
 * Lets the bang follow half a second after the effect begins, by a delayed call that is tied to
 * this component.
 */
namespace Tovana.Contents.Coding.C0665;

/// <summary>Rockets that rise behind the building.</summary>
public sealed class C0665_Fireworks : C1163_AutoOffStageEffect
{
    private const float BeforeBang = 0.5f;

    public override void OnEffect()
    {
        base.OnEffect();
        DelayCallUtils.DelayCall(BeforeBang, static () => SoundLoader.PlaySfxFromKey(C0665_SoundKey.mn401_04_firecracker)).AddTo(this);
    }
}
