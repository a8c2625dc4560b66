namespace Tovana.Common.Script.Manager.API;

/// <summary>The pictures that children have made, in the app's data folder.</summary>
public static class PhotoAlbum
{
    private const string Folder = "photos";

    /// <summary>Keeps a picture that was sent as a text; false when it is none, or when there is no room.</summary>
    public static bool Save(string encodedImage)
    {
        var files = Game.Current.Files;
        var number = files.List(Folder).Count;
        string file;
        do
            file = $"{Folder}/{++number}.jpg";
        while (files.Exists(file));
        try
        {
            files.Write(file, Convert.FromBase64String(encodedImage));
            return true;
        }
        catch (Exception error) when (error is FormatException or IOException)
        {
            Game.Current.Log.Warning($"[PhotoAlbum] {error.Message}");
            return false;
        }
    }
}
