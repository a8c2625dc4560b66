namespace Tovana.Contents.Coding.Shows;

/// <summary>A burst, which is over by itself. Until then its button rests.</summary>
public class C1163_AutoOffStageEffect : C1163_StageEffect
{
    public float duration = 3;
    public CodingButton toggle = null!;

    public override void OnEffect()
    {
        base.OnEffect();
        toggle.Interactable = false;
        DelayCallUtils.DelayCall(duration, OffEffect).AddTo(this);
    }

    public override void OffEffect()
    {
        base.OffEffect();
        toggle.Interactable = true;
    }
}
