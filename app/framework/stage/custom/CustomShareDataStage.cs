namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom;

/// <summary>A stage that knows its lecture's own shared data.</summary>
public class CustomShareDataStage<T> : StageBase where T : class
{
    protected T customShareData { get; private set; } = null!;

    public override void LinkShareData(ShareData? share)
    {
        base.LinkShareData(share);
        customShareData = share as T ?? throw new ArgumentException($"The lecture's shared data is no {typeof(T).FullName}.");
    }
}
