namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>Lies on what is dragged and fills the picture: there the hand that holds the screen rests, too, and another finger has to count.</summary>
public sealed class HandRest : Component, IMakesWay;
