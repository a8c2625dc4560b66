namespace Tovana.Common.Script.Manager.API;

/// <summary>The pictures that a family takes out of the app, beside its other ones.</summary>
public static class PhotoAlbum
{
    /// <summary>Keeps a picture that was sent as a text, once; false when it is none, or when there is no room.</summary>
    public static bool Save(string encodedImage)
    {
        var album = Game.Current.Album;
        try
        {
            var picture = Convert.FromBase64String(encodedImage);
            var files = album.List("");
            // Whoever likes the button touches it again and again.
            if (files.Any(file => album.Holds(file, picture)))
                return true;
            var number = files.Count;
            string file;
            do
                file = $"{++number}.jpg";
            while (album.Exists(file));
            album.Write(file, picture);
            return true;
        }
        catch (Exception error) when (error is FormatException or IOException or UnauthorizedAccessException)
        {
            Game.Current.Log.Warning($"[PhotoAlbum] {error.Message}");
            return false;
        }
    }
}
