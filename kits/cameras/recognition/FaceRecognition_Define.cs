namespace Tovana.Modules.FaceRecognition;

/// <summary>Names for the points of a face, and what can be measured between them: in pixels of the camera, up is up.</summary>
public static class FaceRecognition_Define
{
    private const int UpperLip = 79, LowerLip = 85, InsideUpperLip = 90, InsideLowerLip = 94;

    /// <summary>Where things sit that a face wears: between these points.</summary>
    public static int[] Eyes { get; } = [60, 72];
    public static int[] Philtrum { get; } = [57, UpperLip];
    public static int[] RightEar { get; } = [4];
    public static int[] LeftEar { get; } = [28];
    public static int[] RightCheek { get; } = [3, 57];
    public static int[] LeftCheek { get; } = [29, 57];

    public static Vector2 GetEyesCenter(PlavoImageAnalysisData face) => GetCenter(face, Eyes);

    public static Vector2 GetPhiltrumCenter(PlavoImageAnalysisData face) => GetCenter(face, Philtrum);

    /// <summary>How far the mouth is open.</summary>
    public static float GetInsideMouthHeight(PlavoImageAnalysisData face) => GetHeight(face, InsideUpperLip, InsideLowerLip);

    /// <summary>The same with both lips.</summary>
    public static float GetOutsideMouthHeight(PlavoImageAnalysisData face) => GetHeight(face, UpperLip, LowerLip);

    /// <summary>The middle between some points.</summary>
    public static Vector2 GetCenter(PlavoImageAnalysisData face, IReadOnlyList<int> indexes) =>
        indexes.Aggregate(Vector2.Zero, (sum, point) => sum + face.GetWorldPos(point)) / indexes.Count;

    private static float GetHeight(PlavoImageAnalysisData face, int upper, int lower) => MathF.Abs(face.GetWorldPos(upper).Y - face.GetWorldPos(lower).Y);
}
