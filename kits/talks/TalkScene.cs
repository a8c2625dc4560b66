namespace Tovana.Modules.Talks;

/// <summary>A lecture in which the child finds words. It lends its sounds to all of them.</summary>
public abstract class TalkScene : Lecture;
