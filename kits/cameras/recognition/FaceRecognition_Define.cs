using Tovana.Common.Script.Manager.API;

namespace Tovana.Modules.FaceRecognition;

/// <summary>Names for the points of a face, and what can be measured between them: in pixels of the camera, up is up.</summary>
public static class FaceRecognition_Define
{
    /// <summary>The corners of the mouth.</summary>
    private const int MouthStart = 76, MouthEnd = 82;

    private const int UpperLip = 79, LowerLip = 85, InsideUpperLip = 90, InsideLowerLip = 94;

    /// <summary>How many points each line has.</summary>
    private static readonly int[] s_points = [33, 5, 4, 5, 4, 4, 5, 8, 8, 7, 5, 5, 3, 2];

    /// <summary>Where things sit that a face wears: between these points.</summary>
    public static int[] Eyes { get; } = [60, 72];
    public static int[] Philtrum { get; } = [57, UpperLip];
    public static int[] RightEar { get; } = [4];
    public static int[] LeftEar { get; } = [28];
    public static int[] RightCheek { get; } = [3, 57];
    public static int[] LeftCheek { get; } = [29, 57];

    /// <summary>The numbers of the points on a line.</summary>
    public static IEnumerable<int> PointsOf(EFaceContour contour) => Enumerable.Range(s_points.Take((int)contour).Sum(), s_points[(int)contour]);

    public static Vector2 GetEyesCenter(PlavoImageAnalysisData face) => GetCenter(face, Eyes);

    public static Vector2 GetPhiltrumCenter(PlavoImageAnalysisData face) => GetCenter(face, Philtrum);

    /// <summary>From the outer corner of one eye to that of the other.</summary>
    public static float GetEyesLength(PlavoImageAnalysisData face) => GetLength(face, Eyes[0], Eyes[1]);

    public static float GetMouthWidth(PlavoImageAnalysisData face) => GetLength(face, MouthStart, MouthEnd);

    /// <summary>From the nose to the upper lip.</summary>
    public static float GetPhiltrumLength(PlavoImageAnalysisData face) => GetLength(face, Philtrum[0], Philtrum[1]);

    /// <summary>How far the mouth is open.</summary>
    public static float GetInsideMouthHeight(PlavoImageAnalysisData face) => GetHeight(face, InsideUpperLip, InsideLowerLip);

    /// <summary>The same with both lips.</summary>
    public static float GetOutsideMouthHeight(PlavoImageAnalysisData face) => GetHeight(face, UpperLip, LowerLip);

    /// <summary>The middle between some points.</summary>
    public static Vector2 GetCenter(PlavoImageAnalysisData face, IReadOnlyList<int> indexes) =>
        indexes.Aggregate(Vector2.Zero, (sum, point) => sum + face.GetWorldPos(point)) / indexes.Count;

    /// <summary>A face on its way from one that was seen to the next, so that what it wears doesn't jump. It turns the short way round.</summary>
    /// <param name="from">The face before.</param>
    /// <param name="to">The face that it becomes.</param>
    /// <param name="share">How much of the way it has gone, from 0 to 1.</param>
    public static PlavoImageAnalysisData Lerp(PlavoImageAnalysisData from, PlavoImageAnalysisData to, float share)
    {
        share = Math.Clamp(share, 0, 1);
        var (before, after) = (from.Face.eulerAngle!, to.Face.eulerAngle!);
        return to with
        {
            Face = new()
            {
                faceLandmarks = [.. from.Face.faceLandmarks!.Zip(to.Face.faceLandmarks!, (a, b) => new ImageAnalysisFaceLandmarkData { x = float.Lerp(a.x, b.x, share), y = float.Lerp(a.y, b.y, share) })],
                imageBounds = to.Face.imageBounds,
                eulerAngle = new() { x = Turn(before.x, after.x), y = Turn(before.y, after.y), z = Turn(before.z, after.z) },
            },
        };

        float Turn(float a, float b) => a + (MathF.IEEERemainder(b - a, 360) * share);
    }

    private static float GetLength(PlavoImageAnalysisData face, int from, int to) => Vector2.Distance(face.GetWorldPos(from), face.GetWorldPos(to));

    private static float GetHeight(PlavoImageAnalysisData face, int upper, int lower) => MathF.Abs(face.GetWorldPos(upper).Y - face.GetWorldPos(lower).Y);
}
