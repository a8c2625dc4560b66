namespace Tovana.Modules.Common.Krunet;

/// <summary>A lecture of <see cref="FriendQuiz"/> stages: what is heard in all of them comes along.</summary>
public abstract class FriendQuizScene : Lecture;
