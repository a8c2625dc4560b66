using Tovana.Common.Script.Manager.API;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>A face that was recognised. Its points can be placed over what the camera sees, whose middle is the origin.</summary>
/// <param name="Face">What the host has found in the smaller picture that it was sent.</param>
/// <param name="Scale">How much smaller that picture was.</param>
public sealed record PlavoImageAnalysisData(ImageAnalysisFaceData Face, float Scale)
{
    private const int JawStart = 0, JawEnd = 32;

    /// <summary>What lies within the jaw, in the order of its points: brows, nose, nostrils, eyes, lips and pupils, as shares of the width.</summary>
    private static readonly (int Count, Vector2 At, Vector2 Size)[] s_parts =
    [
        (9, new(-0.22f, 0.14f), new(0.13f, 0.02f)), (9, new(0.22f, 0.14f), new(0.13f, 0.02f)), (4, new(0, -0.1f), new(0, 0.08f)), (5, new(0, -0.22f), new(0.08f, 0.01f)),
        (8, new(-0.21f, 0), new(0.08f, 0.03f)), (8, new(0.21f, 0), new(0.08f, 0.03f)), (20, new(0, -0.42f), new(0.16f, 0.07f)), (1, new(-0.21f, 0), default), (1, new(0.21f, 0), default),
    ];

    /// <summary>From ear to ear, in pixels of the camera.</summary>
    public float FaceWidth => Vector2.Distance(GetWorldPos(JawStart), GetWorldPos(JawEnd));

    /// <summary>How far the head leans, in degrees against the clock.</summary>
    public float Roll => -Face.eulerAngle!.z;

    /// <summary>How far it looks to the side, in degrees.</summary>
    public float Turn => MathF.Abs(Face.eulerAngle!.y);

    /// <summary>Null when the answer holds no face.</summary>
    public static PlavoImageAnalysisData? Read(ImageAnalysisData answer, float scale) => answer.requested ? Read(answer.jsonResponseString, scale) : null;

    /// <summary>Looks for a face in any picture.</summary>
    public static PlavoImageAnalysisData? Find(Texture picture, float scale) => Read(FaceService.Read(picture), scale);

    /// <summary>A face that looks straight ahead and that nobody has to look for, since it is known where it is.</summary>
    /// <param name="middle">Between its eyes.</param>
    /// <param name="width">From ear to ear.</param>
    public static PlavoImageAnalysisData Straight(Vector2 middle, float width)
    {
        List<Vector2> points = [.. Arc(33, new(0, 0), new(0.5f, 0.75f), 180, 180)];
        foreach (var (count, at, size) in s_parts)
            points.AddRange(Arc(count, at, size, 180, -360));
        return new(
            new()
            {
                faceLandmarks = [.. points.Select(point => middle + (point * width)).Select(static point => new ImageAnalysisFaceLandmarkData { x = point.X, y = -point.Y })],
                imageBounds = new(),
                eulerAngle = new(),
            },
            Scale: 1);

        static IEnumerable<Vector2> Arc(int count, Vector2 at, Vector2 size, float from, float sweep) => Enumerable.Range(0, count).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(from + (sweep * i / (sweep < 0 ? count : count - 1))));
            return at + (size * new Vector2(cos, sin));
        });
    }

    private static PlavoImageAnalysisData? Read(string? answer, float scale) =>
        answer is { Length: > 0 } json && LooseJson.Read<ImageAnalysisFaceData>(json) is { eulerAngle: not null, imageBounds: not null, faceLandmarks.Count: > JawEnd } face
            ? new(face, scale)
            : null;

    /// <summary>Where one of the 98 points of the face is.</summary>
    public Vector2 GetWorldPos(int landmarkIndex)
    {
        var (point, bounds) = (Face.faceLandmarks![landmarkIndex], Face.imageBounds!);
        return new Vector2(point.x - (bounds.width / 2f), (bounds.height / 2f) - point.y) / Scale;
    }

    /// <summary>Whether the whole face lies in an area.</summary>
    public bool CheckContainsRect(Rect rect)
    {
        var points = Enumerable.Range(0, Face.faceLandmarks!.Count).Select(GetWorldPos).ToArray();
        return points.Min(static point => point.X) >= rect.Left && points.Max(static point => point.X) <= rect.Right
            && points.Min(static point => point.Y) >= rect.Bottom && points.Max(static point => point.Y) <= rect.Top;
    }
}
