using Tovana.Common.Script.Manager.CameraControl;

namespace Tovana.Common.Script.Common;

/// <summary>Keeps the camera on its node within the area where lectures look right.</summary>
public sealed class CameraResolution : Component
{
    public void ResizeCamera() => OnChangeViewPort(CameraControlManager.GetViewPort());

    public void OnChangeViewPort(Rect viewPort)
    {
        if (Node.Get<Camera>() is { } camera)
            camera.Viewport = viewPort;
    }

    protected override void OnCreate()
    {
        CameraControlManager.Instance.changeViewPort.Subscribe(OnChangeViewPort).AddTo(this);
        ResizeCamera();
    }

    protected override void OnUpdate() => CameraControlManager.Instance.OnUpdate();
}
