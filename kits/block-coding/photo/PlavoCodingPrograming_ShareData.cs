using Tovana.Common.Script.BaseFramework.Etc;
using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

/// <summary>What a lecture shares that ends with a photo: the photo, and the buttons with which the child ends or begins anew.</summary>
public class PlavoCodingPrograming_ShareData : ShareData
{
    /// <summary>Covers the screen with light when the photo is taken.</summary>
    public CanvasFader? canvasFader;

    /// <summary>The photo, once it is taken.</summary>
    public Texture? captureTexture { get; private set; }

    /// <summary>Whether the two buttons count now.</summary>
    public Interact buttonClickInteract { get; } = new();

    /// <summary>Keeps the photo for the record of the child's works.</summary>
    public ImageSaveWorker PhotoSaveWorker { get; } = new();

    public event Action? ConfirmClicked;
    public event Action? RetryClicked;

    /// <summary>Shows a photo in place of the one before.</summary>
    /// <param name="isWork">Whether it is kept as the child's own work, too.</param>
    public void TakePhoto(Texture photo, bool isWork = true)
    {
        captureTexture?.Dispose();
        captureTexture = photo;
        PhotoSaveWorker.SetBytes(isWork ? photo.ToJpeg() : null);
    }

    internal void Confirm() => ConfirmClicked?.Invoke();

    internal void Retry() => RetryClicked?.Invoke();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        captureTexture?.Dispose();
    }
}
