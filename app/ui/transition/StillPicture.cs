using Tovana.Common.Script.Manager.Look;

namespace Tovana.Common.Script.Manager.SceneTransition;

/// <summary>The last picture of the old scene, which stays until the new one is there. When that takes long, dots show that something goes on.</summary>
internal sealed class StillPicture : Component
{
    private const float FadeSeconds = 0.5f, SecondsUntilDots = 2;

    private RawImage _picture = null!;
    private LoadingDots _dots = null!;

    public async Task Show()
    {
        var texture = await Game.Screen.Capture();
        Forget();
        _picture.Texture = texture;
        _picture.Color = Color.White;
        Node.IsSwitchedOn = true;
        ShowDotsLater().Forget();
    }

    public async Task Hide()
    {
        if (!Node.IsSwitchedOn)
            return;
        _dots.Node.IsSwitchedOn = false;
        await _picture.FadeTo(0, FadeSeconds).Unscaled().Finished(Lifetime.Token);
        Forget();
    }

    protected override void OnCreate()
    {
        var canvas = UiNodes.Canvas("Still", CanvasMode.Overlay, UiOrder.Transition, Node);
        _picture = new Node("Picture", canvas.Node).Add<RawImage>().Fill();
        _picture.IsTarget = false;
        _dots = LoadingDots.Create(canvas, Color.White);
        Node.IsSwitchedOn = false;
    }

    protected override void OnDestroy() => _picture.Texture?.Dispose();

    private async Task ShowDotsLater()
    {
        var picture = _picture.Texture;
        await Wait.RealSeconds(SecondsUntilDots, Lifetime.Token);
        if (_picture.Texture == picture)
            _dots.Node.IsSwitchedOn = Node.IsSwitchedOn;
    }

    private void Forget()
    {
        _picture.Texture?.Dispose();
        _picture.Texture = null;
        _dots.Node.IsSwitchedOn = false;
        Node.IsSwitchedOn = false;
    }
}
