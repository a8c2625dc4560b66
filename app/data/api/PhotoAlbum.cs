namespace Tovana.Common.Script.Manager.API;

/// <summary>The pictures that a family takes out of the app, beside its other ones.</summary>
public static class PhotoAlbum
{
    /// <summary>Keeps a picture that was sent as a text; false when it is none, or when there is no room.</summary>
    public static bool Save(string encodedImage)
    {
        var album = Game.Current.Album;
        var number = album.List("").Count;
        string file;
        do
            file = $"{++number}.jpg";
        while (album.Exists(file));
        try
        {
            album.Write(file, Convert.FromBase64String(encodedImage));
            return true;
        }
        catch (Exception error) when (error is FormatException or IOException or UnauthorizedAccessException)
        {
            Game.Current.Log.Warning($"[PhotoAlbum] {error.Message}");
            return false;
        }
    }
}
