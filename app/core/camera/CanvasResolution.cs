using Tovana.Common.Script.Manager.CameraControl;

namespace Tovana.Common.Script.Common;

/// <summary>Keeps what is on its canvas as large as the scene: where bars stay free above and below, both become smaller.</summary>
public sealed class CanvasResolution : Component
{
    protected override void OnCreate()
    {
        CameraControlManager.Instance.changeViewPort.Subscribe(Fit).AddTo(this);
        Fit(CameraControlManager.GetViewPort());
    }

    protected override void OnUpdate() => CameraControlManager.Instance.OnUpdate();

    private void Fit(Rect viewPort) => Node.Get<Canvas>()!.ScaleFactor = viewPort.Height;
}
