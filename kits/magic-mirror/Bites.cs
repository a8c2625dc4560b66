namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>Counts how often somebody in a mirror bites: the mouth has to open, and to close again.</summary>
public sealed class Bites
{
    /// <summary>So far the mouth has to close, as a share of how far it was open with its lips.</summary>
    private const float Closed = 0.5f;

    private float _least = float.MaxValue, _most;
    private bool _isOpen;

    /// <summary>Takes what is seen now; true when a bite is complete. The next one begins anew.</summary>
    public bool See(PlavoImageAnalysisData face)
    {
        var (inside, outside) = (FaceRecognition_Define.GetInsideMouthHeight(face), FaceRecognition_Define.GetOutsideMouthHeight(face));
        (_least, _most) = (MathF.Min(_least, outside), MathF.Max(_most, outside));
        if (!_isOpen)
        {
            _isOpen = inside > _least;
            return false;
        }
        if (inside >= _most * Closed)
            return false;
        (_least, _most, _isOpen) = (float.MaxValue, 0, false);
        return true;
    }
}
