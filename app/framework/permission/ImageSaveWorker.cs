namespace Tovana.Common.Script.BaseFramework.Lecture.Permission;

/// <summary>Keeps a picture that the child has made, for the photo album and for the record of its works.</summary>
public sealed class ImageSaveWorker : PermissionChecker
{
    private const string Jpeg = "jpg";

    private byte[]? _bytesOfImage;

    public bool HasBytesOfImage => _bytesOfImage is { Length: > 0 };

    /// <summary>Asks once whether pictures may go into the album, and then remembers the answer.</summary>
    public override Task<bool> CheckPermission() =>
        Permission == ICheckPermission.PermissionState.None ? base.CheckPermission() : Task.FromResult(IsPermissionGranted);

    /// <summary>Lets the next check ask again.</summary>
    public void ResetPermissionState() => Permission = ICheckPermission.PermissionState.None;

    public void SetBytesWithTexture2D(Texture? texture2D)
    {
        if (texture2D is null)
            FWDebug.LogError("texture is null");
        else
            _bytesOfImage = texture2D.ToJpeg();
    }

    public void SetBytes(byte[]? bytes) => _bytesOfImage = bytes;

    /// <summary>The picture as a texture of its own; false without one that can be read.</summary>
    public bool CreateTexture([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out Texture? texture)
    {
        texture = null;
        try
        {
            texture = HasBytesOfImage ? Texture.Decode(_bytesOfImage) : null;
        }
        catch (FormatException)
        {
            // These bytes are no picture.
        }
        return texture is not null;
    }

    /// <summary>Puts the picture into the album if that was allowed; tells whether it is there.</summary>
    public async Task<bool> SaveImageToPhotoApp()
    {
        if (!HasBytesOfImage || !IsPermissionGranted)
            return false;
        var isSaved = await APIManager.Instance.SaveImageToPhotoApp(Convert.ToBase64String(_bytesOfImage!)).FirstAsync();
        if (!isSaved)
            FWDebug.LogWarning("[ImageSaveWorker] The album did not take the picture.");
        return isSaved;
    }

    /// <summary>Sends the picture to the record of the child's works; tells whether it was taken.</summary>
    public async Task<bool> PostCourseWork()
    {
        if (!HasBytesOfImage)
            return false;
        try
        {
            return await APIManager.Instance.PostCourseWork(_bytesOfImage!, useException: true, Jpeg) is not null;
        }
        catch (APIException error)
        {
            FWDebug.LogWarning($"[ImageSaveWorker] The record of works did not take the picture. {error.Message}");
            return false;
        }
    }

    protected override Observable<bool> Ask(APIManager host) => host.CheckForPhotoWritePermission();
}
