namespace Tovana.Modules.HandWriting;

/// <summary>A lecture in which the child writes. What a <see cref="HandWrite"/> says and plays is heard without being listed.</summary>
public abstract class HandWritingScene : Lecture;
