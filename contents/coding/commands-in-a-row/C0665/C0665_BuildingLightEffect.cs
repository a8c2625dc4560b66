/*
 * Switches the lit windows of all the buildings together through the coding phase, and adds a
 * sound of its own when they go dark again.
 */
namespace Tovana.Contents.Coding.C0665;

/// <summary>It is light behind all windows.</summary>
public sealed class C0665_BuildingLightEffect : C1163_StageEffect
{
    public C0665_CodingPhase codingPhase = null!;

    public override void OnEffect()
    {
        base.OnEffect();
        codingPhase.SetActiveBuildingLight(true);
    }

    public override void OffEffect()
    {
        base.OffEffect();
        codingPhase.SetActiveBuildingLight(false);
        SoundLoader.PlaySfxFromKey(C0665_SoundKey.c0963_switch2);
    }
}
