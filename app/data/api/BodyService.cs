using Tovana.Modules.HumanPoseAnalysis;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.API;

/// <summary>Tells how the child stands in what its camera sees, as a JSON text.</summary>
public static class BodyService
{
    /// <summary>A body with the joints that the app knows; empty when there is none.</summary>
    public static string Write(FoundBody? body)
    {
        if (body?.Joints is not [var nose, var leftEye, var rightEye, var leftEar, var rightEar, var leftShoulder, var rightShoulder,
            var leftElbow, var rightElbow, var leftWrist, var rightWrist, var leftHip, var rightHip, ..])
            return "";
        var neck = (leftShoulder + rightShoulder) / 2;
        var head = nose + ((nose - neck) / 2);
        var spine = (neck + ((leftHip + rightHip) / 2)) / 2;
        Vector2?[] joints =
        [
            head, neck, rightShoulder, rightElbow, rightWrist, leftShoulder, leftElbow, leftWrist,
            nose, rightEye, rightEar, leftEye, leftEar, rightHip, leftHip, spine,
        ];
        return Json.Write(new HumanPoseModel { bodyPoints = [.. joints.Select(static joint => joint is { } at ? new BodyPoint { x = at.X, y = at.Y } : null)] });
    }
}
