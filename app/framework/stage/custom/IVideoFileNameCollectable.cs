namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom.Stage;

/// <summary>A stage that tells which videos it needs.</summary>
public interface IVideoFileNameCollectable
{
    string[]? GetVideoFileNames();
}
