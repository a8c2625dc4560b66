using System.Runtime.InteropServices;

namespace Tovana.Engine;

/// <summary>One point of a texture, with its parts from 0 to 255.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct Pixel(byte R, byte G, byte B, byte A = 255);
