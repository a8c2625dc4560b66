namespace Tovana.Common.Script.Manager.SocialLectureDataCollector;

/// <summary>Says where a point is shown that was seen somewhere.</summary>
public interface IPointInterpolator
{
    /// <summary>Begins with these places.</summary>
    void InitializePoints(List<Vector2> points);

    Vector2 InterpolatePoint(int index, Vector2 newPosition);
}
