namespace Tovana.Common.Script.Manager.GameData;

/// <summary>A child of the family.</summary>
/// <param name="Id">Its number, from 1; never given twice.</param>
/// <param name="Name">As its parents typed it.</param>
/// <param name="Picture">The key of the friend whose face stands for it, "BIMO" and the like.</param>
/// <param name="Level">The code of its age, see <see cref="KidLevel"/>.</param>
public sealed record Child(int Id, string Name, string Picture, string Level);
