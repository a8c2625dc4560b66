namespace Tovana.Modules.Drives;

/// <summary>A lecture in which the child drives. What cars and roads play and who drives calls out is heard without being listed.</summary>
public abstract class DrivingScene : Lecture;
