namespace Tovana.Engine;

/// <summary>Lets go of a finger as soon as another one comes, where only one counts: it is so large that a hand may also just rest on it.</summary>
public interface IMakesWay;
