namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom.Stage;

/// <summary>Whether a stage's video plays.</summary>
public enum EVideoPlayState
{
    None,
    Playing,
}
