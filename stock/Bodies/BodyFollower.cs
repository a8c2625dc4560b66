namespace Tovana.Stock;

/// <summary>Follows a body through the pictures of a camera: on this computer, no picture leaves it. Whoever is drawn has none for it.</summary>
public sealed class BodyFollower
{
    /// <summary>How sure the net must be that somebody is there, by nose and shoulders, and of a single joint. Raised arms are the least sure.</summary>
    private const float Sure = 0.33f, Seen = 0.1f;

    /// <summary>After so many seconds without a picture somebody else may stand elsewhere.</summary>
    private const double Patience = 1;

    private const int Nose = 0, LeftShoulder = 5, RightShoulder = 6;

    private static readonly string s_file = Path.Combine(Installed.Folder, "stock", "bodies", "pose.onnx");
    private static readonly Lazy<Model> s_net = new(static () => new(s_file, keepsMemory: true));

    private float[] _place = new float[4];
    private double _seen;

    /// <summary>Whether this computer can look for bodies: the model may have got lost.</summary>
    public static bool CanLook => File.Exists(s_file);

    /// <summary>The body in the next picture, taken at this second; null while there is none. Somebody far away is found after a few pictures.</summary>
    public FoundBody? See(Snapshot picture, double now)
    {
        // Nothing known: it searches everywhere.
        if (now - _seen > Patience)
            _place = new float[4];
        _seen = now;
        var seen = s_net.Value.Run<float>(2, ("rgb", Model.Table(picture.Bytes, picture.Height, picture.Width)), ("crop", Model.List(_place)));
        (var numbers, _place) = (seen[0], seen[1]);
        Vector3[] joints = [.. numbers.Chunk(3).Select(static joint => new Vector3(joint))];
        if ((joints[Nose].Z + joints[LeftShoulder].Z + joints[RightShoulder].Z) / 3 < Sure)
            return null;
        // The net may take somebody for seen from behind.
        if (joints[LeftShoulder].X < joints[RightShoulder].X)
            for (var i = 1; i < joints.Length; i += 2)
                (joints[i], joints[i + 1]) = (joints[i + 1], joints[i]);
        return new([.. joints.Select(static joint => joint.Z < Seen ? (Vector2?)null : joint.AsVector2())]);
    }
}
