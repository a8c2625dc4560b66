namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>A lecture with blocks. What they sound like is heard without being listed.</summary>
public abstract class CodingScene : Tovana.Common.Script.BaseFramework.Lecture.Scenes.Lecture;
