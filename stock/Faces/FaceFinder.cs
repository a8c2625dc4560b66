using System.Runtime.InteropServices;

namespace Tovana.Stock;

/// <summary>Finds faces in photographs, on this computer: no picture leaves it.</summary>
public static class FaceFinder
{
    /// <summary>How sure the net must be of a new face. Searching, it also takes other things for faces, and one face for two.</summary>
    private const float Certain = 0.8f;

    private const int Points = 98, SecondLooks = 2;

    private static readonly string s_file = Path.Combine(Installed.Folder, "stock", "faces", "face.onnx");
    private static readonly Lazy<Model> s_net = new(static () => new(s_file, keepsMemory: true, mayFindNothing: true));

    /// <summary>Whether this computer can look for faces: the model may have got lost.</summary>
    public static bool CanLook => File.Exists(s_file);

    /// <summary>The face that is seen best; null when there is none.</summary>
    public static FoundFace? Find(Texture picture) => FindAll(new(picture)) is [var first, ..] ? first.Face : null;

    /// <summary>All faces of a picture, the surest first.</summary>
    internal static IReadOnlyList<SeenFace> FindAll(Snapshot picture)
    {
        // Nothing known: it searches everywhere, and then looks twice more from the right distance.
        var seen = Look(picture, Vector4.Zero);
        for (var i = 0; i < SecondLooks && seen.Length > 0; i++)
            seen = Look(picture, Array.ConvertAll(seen, static face => face.Next));
        var found = new List<SeenFace>();
        foreach (var face in seen.Where(static face => face.Sure > Certain).OrderByDescending(static face => face.Sure))
            if (!found.Exists(other => other.IsAt(face.Next)))
                found.Add(face);
        return found;
    }

    /// <summary>Looks for a face at each of these places.</summary>
    internal static SeenFace[] Look(Snapshot picture, params Vector4[] places)
    {
        var look = MemoryMarshal.Cast<Vector4, float>(places).ToArray();
        var seen = s_net.Value.Run<float>(4, ("rgb", Model.Table(picture.Bytes, picture.Height, picture.Width)), ("look", Model.Table(look, places.Length)));
        var (points, angles, next) = (MemoryMarshal.Cast<float, Vector2>(seen[0]).ToArray(), MemoryMarshal.Cast<float, Vector3>(seen[1]).ToArray(), MemoryMarshal.Cast<float, Vector4>(seen[3]).ToArray());
        return [.. seen[2].Select((sure, i) => new SeenFace(new(points[(i * Points)..((i + 1) * Points)], angles[i]), sure, next[i]))];
    }
}
