namespace Tovana.Contents.Coding.C0665;

/// <summary>The show goes on at another building.</summary>
public sealed class C0665_BuildingChangeEffect : C1163_AutoOffStageEffect
{
    public Action action = null!;

    public override void OnEffect()
    {
        base.OnEffect();
        action();
    }
}
